/*
 * Shows one dish with fixed data inside the cart page: picture, price, likes, sales, facts and
 * comments in a single scrolling column. Nothing is loaded and no state is held. The two tables at
 * the top feed the same kind of label rows, and the cart button only raises an alert, so the
 * figures in the bar stay as they are.
 */
import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { showAlert } from '@/platform/alert';
import { Button } from '@/widget/Button';
import { useHeader } from '@/widget/page/useHeader';
import { InfoRows } from '@/widget/record/InfoRows';
import { Colors, TextStyles } from '@/widget/theme';
import { ZText } from '@/widget/ZText';
import { CartFooterBar } from './CartFooterBar';
import { homePicture, layout } from './shared';

/**
 * `as const` keeps each entry a pair of label and value instead of a loose array of strings. The
 * labels bring their own colon.
 */
const facts = [
  ['主要食材:', '五花肉、冰糖、黄酒'],
  ['分类:', '热菜'],
  ['口味:', '咸中带甜'],
  ['最佳食用:', '出锅半小时内'],
  ['典故:', '小火慢炖两小时，是店里传了三代的做法'],
] as const;

/**
 * Same shape as `facts`, with the writer as the label. The names are two characters long, which is
 * why a narrower label column does here.
 */
const comments = [
  ['小雨:', '肥而不腻，很下饭'],
  ['阿杰:', '分量很足'],
  ['安琪:', '稍微有点甜'],
  ['陈默:', '每次来都点'],
  ['老周:', '是小时候的味道'],
] as const;

/** A sample dish. */
export default function FoodDetail() {
  useHeader({ title: '商品详情' });
  // These figures are typed in and have to be changed together: 2 dishes at ¥28 make 56, and 4
  // more reach 60, where the sample menu's discounts take 12 off. No `text` is given, so the bar
  // has no button.
  return (
    <CartFooterBar againMoney="4" cutMoney="12" count="2" money="56">
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.column}>
        <Image source={homePicture('dishHot1.png')} accessible={false} style={styles.picture} />
        <View style={layout.apart}>
          <ZText style={styles.price}>¥28</ZText>
          <View style={[layout.line, styles.frame, styles.likes]}>
            <Image source={like} accessibilityLabel="赞" style={styles.mark} />
            <ZText style={TextStyles.note}>58</ZText>
          </View>
        </View>
        <View style={layout.apart}>
          <ZText style={TextStyles.detail}>月售326</ZText>
          <Button
            name="加入购物车"
            kind="outline"
            size="small"
            onPress={() => showAlert('加入购物车')}
          >
            <View style={layout.line}>
              <Image source={cart} accessible={false} style={styles.mark} />
              <ZText style={styles.add}>加入购物车</ZText>
            </View>
          </Button>
        </View>
        <InfoRows rows={facts} labelWidth={72} style={styles.facts} />
        <ZText style={TextStyles.heading}>评论区:</ZText>
        <InfoRows rows={comments} labelWidth={44} style={styles.frame} />
      </ScrollView>
    </CartFooterBar>
  );
}

const like = require('@assets/icons/home/zan.png');
const cart = require('@assets/icons/home/buy.png');

const styles = StyleSheet.create({
  column: { paddingHorizontal: '5%', paddingVertical: 15, rowGap: 10 },
  picture: { width: '100%', height: 220, borderRadius: 8 },
  price: { ...TextStyles.price, fontSize: 22 },
  frame: { borderWidth: 1, borderRadius: 6, borderColor: Colors.line },
  likes: { paddingHorizontal: 10, paddingVertical: 4 },
  mark: { width: 16, height: 16 },
  add: { fontSize: 13, color: Colors.link },
  facts: { paddingHorizontal: 0 },
});
