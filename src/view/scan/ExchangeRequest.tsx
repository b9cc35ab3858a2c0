/*
 * Shows a fixed question about exchanging cards in a dialog box that is part of the page, not a
 * layer over it.
 */
import { StyleSheet } from 'react-native';
import { DialogBox } from '@/widget/dialog/DialogBox';
import { PageContainer } from '@/widget/page/PageContainer';
import { Colors, TextStyles } from '@/widget/theme';
import { ZText } from '@/widget/ZText';

/**
 * Kept outside the component because the buttons depend on no state, so each render passes the
 * same array.
 */
const buttons = [
  { text: '同意', onPress() {} },
  { text: '拒绝', color: Colors.muted, onPress() {} },
];

/** A sketch of the wish to exchange business cards, as its receiver would see it. */
export default function ExchangeRequest() {
  return (
    <PageContainer isGrey style={styles.page}>
      <DialogBox buttons={buttons}>
        <ZText style={styles.question}>XXX请求交换名片，是否同意交换？</ZText>
      </DialogBox>
    </PageContainer>
  );
}

const styles = StyleSheet.create({
  page: { alignItems: 'center', paddingTop: 80 },
  question: { ...TextStyles.body, textAlign: 'center' },
});
