/*
 * Lays out a heading, a paragraph about what a meeting is, and the ExploreSteps widget, which gets
 * the icon folder, the kinds of codes to scan and the outcome as props. It takes no props and
 * holds no state, so a screen can put it in place of an empty list.
 */
import { ScrollView, StyleSheet } from 'react-native';
import { ImageRoots } from '@/core/config';
import { Colors } from '@/widget/theme';
import { ExploreSteps } from '@/widget/thing/ExploreSteps';
import { ZText } from '@/widget/ZText';

/** How one meets people, for those who have met nobody yet. */
export const MeetExplanation = () => (
  <ScrollView contentContainerStyle={styles.page}>
    <ZText role="heading" style={styles.heading}>
      遇见说明
    </ZText>
    <ZText style={styles.text}>
      在我们所有遇见的人之中，只有少数对我们来说是特别的，和特别的他们保持联系，特别的联系是我们缘分美好的遇见，它可能是一款产品，一本书，一段广告……
    </ZText>
    <ExploreSteps
      root={ImageRoots.CHAT_ICON}
      codes="扫描商品条码、书籍条码、共享单车码、车牌、点餐码、列车码"
      outcome="首页可以找到他"
    />
  </ScrollView>
);

const styles = StyleSheet.create({
  page: { padding: 20 },
  heading: { fontSize: 20, fontWeight: '600', textAlign: 'center' },
  text: { marginVertical: 16, fontSize: 15, lineHeight: 24, color: Colors.muted },
});
