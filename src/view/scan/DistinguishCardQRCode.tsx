/*
 * Lays out a card with a picture and two fixed texts, and two buttons below it. No route parameter
 * is read and nothing is loaded, so the page looks the same after each scan. The outlined button
 * leads on to the page for exchanging cards.
 */
import { Image, StyleSheet, View } from 'react-native';
import { ImageRoots } from '@/core/config';
import { NavigationService } from '@/navigation/NavigationService';
import { Button } from '@/widget/Button';
import { PageContainer } from '@/widget/page/PageContainer';
import { useHeader } from '@/widget/page/useHeader';
import { Block } from '@/widget/row/Section';
import { TextStyles } from '@/widget/theme';
import { ZText } from '@/widget/ZText';

/** A sketch of the business card that a scan has found. */
export default function DistinguishCardQRCode() {
  useHeader({ title: '识别名片二维码' });
  // The navigation method is handed over as a bare reference, so it must work without `this`.
  return (
    <PageContainer isGrey>
      <Block style={styles.card}>
        <Image source={{ uri: `${ImageRoots.EXPLORE_ICON}shareBike.jpg` }} style={styles.head} />
        <View style={styles.lines}>
          <ZText style={TextStyles.heading}>昵称</ZText>
          <ZText style={TextStyles.detail}>个人说明</ZText>
        </View>
      </Block>
      <Block style={styles.buttons}>
        <Button size="wide" name="发送好友请求" onPress={() => {}} />
        <Button
          size="wide"
          kind="outline"
          name="交换名片"
          onPress={NavigationService.gotoExchangeCards}
        />
      </Block>
    </PageContainer>
  );
}

/**
 * The picture's radius is half of its 64 points, which makes it a circle.
 */
const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', columnGap: 15 },
  head: { width: 64, height: 64, borderRadius: 32 },
  lines: { rowGap: 6 },
  buttons: { paddingTop: 0 },
});
