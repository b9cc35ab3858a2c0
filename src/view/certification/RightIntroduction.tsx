/*
 * Explains what claiming one kind of thing brings, as a column of cards that grow when tapped. The
 * kind comes in as the route param and decides the title and whether the health card is there.
 * Each card keeps its own open state, so opening one leaves the others as they are.
 */
import { useState } from 'react';
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { ScanCodeType } from '@/core/enumerations';
import type { ScreenProps } from '@/navigation/stack';
import { Button } from '@/widget/Button';
import { PageContainer } from '@/widget/page/PageContainer';
import { useHeader } from '@/widget/page/useHeader';
import { Colors, TextStyles } from '@/widget/theme';
import { ZText } from '@/widget/ZText';

/**
 * Typed as a record over all numbers, so TypeScript won't warn about a missing kind. The title
 * falls back to an empty word for one, leaving just 权益说明书.
 */
const words: Record<number, string> = {
  [ScanCodeType.ScanCode_Type_Address]: '地址',
  [ScanCodeType.ScanCode_Type_Car_Brand]: '车主',
  [ScanCodeType.ScanCode_Type_Pet]: '宠物',
  [ScanCodeType.ScanCode_Type_Family]: '家人',
};

/** What a claim of one kind brings. */
export default function RightIntroduction({ route }: ScreenProps<number>) {
  // The param is the bare scan code type, not an object with fields as on the neighbouring pages.
  const type = route.params;
  useHeader({ title: `${words[type] ?? ''}权益说明书` });
  return (
    <PageContainer isGrey>
      <ScrollView contentContainerStyle={styles.page}>
        <RightCard heading="保姆权益" />
        <RightCard heading="社交权益" />
        {type === ScanCodeType.ScanCode_Type_Family ? <RightCard heading="健康检测" /> : null}
      </ScrollView>
    </PageContainer>
  );
}

/**
 * Only the heading differs between cards; the sentence below it is the same for each.
 */
function RightCard({ heading }: { heading: string }) {
  // Starts closed at a height of 200 and goes to 400 when opened. Closing and leaving the page
  // both lose nothing but this flag.
  const [isOpen, setIsOpen] = useState(false);
  return (
    <View style={[styles.card, { height: isOpen ? 400 : 200 }]}>
      <Pressable
        role="button"
        aria-expanded={isOpen}
        style={styles.texts}
        onPress={() => setIsOpen(!isOpen)}
      >
        <ZText style={styles.heading}>{heading}</ZText>
        <ZText style={TextStyles.detail}>认领之后你可以获取相关的权益</ZText>
      </Pressable>
      <Button name="去看看" style={styles.button} onPress={() => {}} />
    </View>
  );
}

/**
 * The text layer fills the card absolutely, which makes the whole surface the toggle. The button
 * is drawn after it and so lies on top, taking its own taps without opening or closing the card.
 * As the layer takes no room in the layout, flex-end is what puts the button at the bottom.
 */
const styles = StyleSheet.create({
  page: { paddingVertical: 20, alignItems: 'center', rowGap: 20 },
  card: {
    width: '90%',
    justifyContent: 'flex-end',
    borderRadius: 5,
    backgroundColor: Colors.surface,
    boxShadow: '0 1px 4px rgba(0, 0, 0, 0.08)',
  },
  texts: { ...StyleSheet.absoluteFill, padding: 20, rowGap: 12 },
  heading: { ...TextStyles.heading, color: Colors.link },
  button: { width: 150, marginBottom: 20, alignSelf: 'center' },
});
