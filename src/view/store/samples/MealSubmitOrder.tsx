/*
 * Shows a meal to be confirmed, inside the cart page: the dishes, then fees and discounts, the
 * sum, and the choices still to make. All of it is fixed data, and the only state is whether the
 * list of dishes is folded. Most lines go through one row component, which draws its own split
 * line.
 */
import { useState } from 'react';
import { Image, Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { TextStyles } from '@/widget/theme';
import { ZSplitLine } from '@/widget/ZSplitLine';
import { ZText } from '@/widget/ZText';
import { CartFooterBar } from './CartFooterBar';
import { homePicture, layout, Mark } from './shared';

/**
 * Twenty copies of one dish, with the index put before the name to tell them apart: 0红烧肉 to 19红烧肉.
 * The id is that same index and serves as the React key.
 */
const ordered = Array.from({ length: 20 }, (_, id) => ({
  id,
  image: homePicture('dishHot1.png'),
  name: `${id}红烧肉`,
  eatIn: '堂食     x1',
  takeout: '外带     x1',
  price: '￥56',
}));

/** A sample confirmation of a meal. In the merged routes the real one takes its name. */
export default function MealSubmitOrder() {
  // Folded, the list is cut to the first 3 of 20. Unfolded, the end of the slice is undefined,
  // which means up to the last dish.
  const [showMoreList, setShowMoreList] = useState(false);
  // The sum is typed in and must follow the rows: 20 × 56 = 1120, plus 2 for packing, less 5 for a
  // new customer, gives 1117. A change to the number of dishes, their price or either amount calls
  // for a new figure.
  return (
    <CartFooterBar text="提交订单">
      <ScrollView showsVerticalScrollIndicator={false}>
        <OrderInfoRow titleImage="shop_1.png" titleText="菜系" />
        {ordered.slice(0, showMoreList ? undefined : 3).map((dish) => (
          <OrderFoodRow key={dish.id} data={dish} />
        ))}
        <Pressable
          role="button"
          accessibilityLabel={showMoreList ? '收起' : '全部菜品'}
          style={styles.strip}
          onPress={() => setShowMoreList(!showMoreList)}
        >
          <Mark name="moreGray.png" />
        </Pressable>
        <OrderInfoRow titleText="打包费" detailText="￥2" />
        <OrderInfoRow titleText="门店新客立减" detailText="-￥5" detailImage="star.png" />
        <OrderInfoRow titleText="抵用券" detailText="暂无可用" />
        <OrderInfoRow titleText="商家优惠券" detailText="暂无可用" />
        <View style={[styles.row, styles.sums]}>
          <ZText style={TextStyles.detail}>已优惠￥5</ZText>
          <ZText style={TextStyles.price}>合计￥1117</ZText>
        </View>
        <ZSplitLine />
        <OrderInfoRow titleText="支付方式" detailText="在线支付" detailImage="next.png" />
        <OrderInfoRow titleText="备注" detailText="口味、偏好要求等" detailImage="next.png" />
        <OrderInfoRow titleText="外带餐具数量" detailText="未选择" detailImage="next.png" />
        <OrderInfoRow titleText="发票" detailText="该商家不支持开发票" />
      </ScrollView>
    </CartFooterBar>
  );
}

const OrderFoodRow = ({ data }: { data: (typeof ordered)[number] }) => (
  <View style={[layout.beside, styles.food]}>
    <Image source={data.image} accessible={false} style={styles.picture} />
    <View style={layout.texts}>
      <ZText style={TextStyles.body}>{data.name}</ZText>
      <ZText style={TextStyles.note}>{data.eatIn}</ZText>
      <ZText style={TextStyles.note}>{data.takeout}</ZText>
    </View>
    <ZText style={TextStyles.body}>{data.price}</ZText>
  </View>
);

interface OrderInfoRowProps {
  /**
   * File name for `Mark`, as is `detailImage`; without one no mark is drawn.
   */
  titleImage?: string;
  titleText?: string;
  detailImage?: string;
  detailText?: string;
}

/**
 * Ends with a split line, so callers add none after it. The row of sums is not built with this and
 * therefore brings its own.
 */
const OrderInfoRow = ({ titleImage, titleText, detailImage, detailText }: OrderInfoRowProps) => (
  <>
    <View style={styles.row}>
      {titleImage ? <Mark name={titleImage} size={26} /> : null}
      <ZText style={[TextStyles.body, layout.filling]}>{titleText}</ZText>
      <ZText style={TextStyles.detail}>{detailText}</ZText>
      {detailImage ? <Mark name={detailImage} /> : null}
    </View>
    <ZSplitLine />
  </>
);

const styles = StyleSheet.create({
  row: { ...layout.line, height: 48, paddingHorizontal: 15 },
  sums: { justifyContent: 'flex-end', columnGap: 60 },
  food: { paddingHorizontal: 15, paddingTop: 12 },
  picture: { width: 64, height: 64, borderRadius: 5 },
  strip: { height: 44, alignItems: 'center', justifyContent: 'center' },
});
