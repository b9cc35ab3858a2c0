/*
 * Supplies the frame and the shared parts for account forms: a scrolling page, a band with the
 * logo and a line that links to the user agreement. The parts keep no state and take their looks
 * from the one style sheet at the end.
 */
import type { ReactNode } from 'react';
import { Image, Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { ImageRoots } from '@/core/config';
import { NavigationService } from '@/navigation/NavigationService';
import { PageContainer } from '@/widget/page/PageContainer';
import { ThumbRoom } from '@/widget/ThumbRoom';
import { Colors, TextStyles } from '@/widget/theme';
import { ZText } from '@/widget/ZText';

/** The white page on which the forms of an account stand. */
export function AccountPage({ children }: { children: ReactNode }) {
  // With "handled", a tap on a button inside the form works while the keyboard is open, instead of
  // only closing the keyboard.
  return (
    <PageContainer>
      <ScrollView
        automaticallyAdjustKeyboardInsets
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.page}
      >
        {children}
      </ScrollView>
    </PageContainer>
  );
}

export function AppLogo() {
  return (
    <View style={styles.band}>
      <Image source={logo} accessibilityLabel="Lumo" style={styles.logo} />
    </View>
  );
}

export const logo = { uri: `${ImageRoots.MINE_ICON}LumoICon1.png` };

/** What the person agrees to by going on. */
export function AgreementLine({ text }: { text: string }) {
  // The row wraps, so the link moves to the next line when the text before it leaves too little
  // room.
  return (
    <View style={styles.agreement}>
      <ZText style={TextStyles.note}>{text}</ZText>
      <Pressable role="link" onPress={NavigationService.gotoAgreement}>
        <ThumbRoom />
        <ZText style={styles.link}>《Lumo用户协议》</ZText>
      </Pressable>
    </View>
  );
}

/**
 * The page uses flexGrow so that a short form still fills the screen while a long one can scroll.
 */
const styles = StyleSheet.create({
  page: { flexGrow: 1, paddingHorizontal: 30, paddingBottom: 30 },
  band: { height: 140, alignItems: 'center', justifyContent: 'center' },
  logo: { width: 80, height: 80, borderRadius: 10 },
  agreement: { marginTop: 16, flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center' },
  link: { fontSize: 12, color: Colors.link },
});
