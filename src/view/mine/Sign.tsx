/*
 * Draws a sign-in page whose button does nothing but open an alert. No service is called and no
 * state is kept, so the page looks the same after a press as before it.
 */
import { Image, Pressable, StyleSheet } from 'react-native';
import { showAlert } from '@/platform/alert';
import { PageContainer } from '@/widget/page/PageContainer';
import { useHeader } from '@/widget/page/useHeader';
import { Colors, TextStyles } from '@/widget/theme';
import { ZText } from '@/widget/ZText';

/**
 * Bundled with the app, unlike the pictures that icon addresses by uri.
 */
const signed = require('@assets/icons/mine/signed.png');

/**
 * The title is empty, and neither button has a handler, so a choice has no further effect here.
 */
const tell = () => showAlert('', '您已签到成功,您的积分+1', [{ text: '分享' }, { text: '确定' }]);

/** A sample that nothing opens. The sign-in that counts is on the user's own page. */
export default function Sign() {
  useHeader({ title: '签到' });
  return (
    <PageContainer style={styles.page}>
      <Image source={signed} accessible={false} style={styles.picture} />
      <ZText style={TextStyles.body}>每日签到有惊喜哟</ZText>
      <Pressable role="button" style={styles.button} onPress={tell}>
        <ZText style={styles.word}>签到</ZText>
        <ZText style={styles.day}>2018年4月26日</ZText>
      </Pressable>
    </PageContainer>
  );
}

/**
 * The button is a circle, since its radius of 80 is half of its side of 160.
 */
const styles = StyleSheet.create({
  page: { paddingTop: 70, alignItems: 'center', rowGap: 16 },
  picture: { width: 80, height: 80 },
  button: {
    width: 160,
    height: 160,
    marginTop: 40,
    alignItems: 'center',
    justifyContent: 'center',
    rowGap: 4,
    borderRadius: 80,
    backgroundColor: Colors.button,
  },
  word: { ...TextStyles.figure, color: Colors.surface },
  day: { fontSize: 14, color: Colors.surface },
});
