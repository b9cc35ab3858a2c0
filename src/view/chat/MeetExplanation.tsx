import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { ImageRoots } from '@/core/config';
import { Colors } from '@/widget/theme';
import { ZText } from '@/widget/ZText';

const picture = (name: string) => ({ uri: `${ImageRoots.CHAT_ICON}${name}.png` });

const Step = ({ name, caption }: { name: string; caption: string }) => (
  <View style={styles.step}>
    <Image source={picture(name)} resizeMode="contain" style={styles.picture} />
    <ZText style={styles.caption}>{caption}</ZText>
  </View>
);

const Arrow = ({ name }: { name: string }) => (
  <Image source={picture(name)} resizeMode="contain" style={styles.arrow} />
);

/** How one meets people, for those who have met nobody yet. */
export const MeetExplanation = () => (
  <ScrollView contentContainerStyle={styles.page}>
    <ZText role="heading" style={styles.heading}>
      遇见说明
    </ZText>
    <ZText style={styles.text}>
      在我们所有遇见的人之中，只有少数对我们来说是特别的，和特别的他们保持联系，特别的联系是我们缘分美好的遇见，它可能是一款产品，一本书，一段广告……
    </ZText>
    <View style={styles.row}>
      <Step name="explainFirstStep" caption="扫一扫探索功能" />
      <Arrow name="arrowOne" />
      <Step
        name="explainSecondStep"
        caption="扫描商品条码、书籍条码、共享单车码、车牌、点餐码、列车码"
      />
    </View>
    <View style={styles.turn}>
      <Arrow name="arrowTwo" />
    </View>
    <View style={styles.row}>
      <Step name="explainFouthStep" caption="首页可以找到他" />
      <Arrow name="arrowThree" />
      <Step name="explainThirdStep" caption="进入探索功能页面" />
    </View>
  </ScrollView>
);

const styles = StyleSheet.create({
  page: { padding: 20 },
  heading: { fontSize: 20, fontWeight: '600', textAlign: 'center' },
  text: { marginVertical: 16, fontSize: 15, lineHeight: 24, color: Colors.muted },
  row: { flexDirection: 'row', alignItems: 'flex-start' },
  step: { flex: 1, alignItems: 'center', rowGap: 8 },
  picture: { width: 110, height: 140 },
  caption: { fontSize: 13, lineHeight: 19, textAlign: 'center', color: Colors.muted },
  arrow: { width: 36, height: 36, marginTop: 52 },
  turn: { alignItems: 'flex-end', paddingRight: 50 },
});
