/*
 * Shows a menu with categories on the left and the dishes of the chosen one on the right, inside
 * the cart page. The data is built once when the module loads, by expanding short strings into
 * full dishes. The chosen category is an index into that data and belongs to the screen, while the
 * discount strip laid over the top keeps its own open or closed state. The button of the bar leads
 * on to the order screen.
 */
import { useState } from 'react';
import { Image, Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { NavigationService } from '@/navigation/NavigationService';
import type { MerchantParam } from '@/navigation/params';
import type { ScreenProps } from '@/navigation/stack';
import { ImageButton } from '@/widget/ImageButton';
import { Colors, TextStyles } from '@/widget/theme';
import { ZText } from '@/widget/ZText';
import { CartFooterBar } from './CartFooterBar';
import { homePicture, layout, Mark, useMerchantAlert } from './shared';

const discounts = ['满30减5', '满60减12', '满100减25'];

/**
 * Has to stand above `menu`, which calls it while the module is still loading. Figures follow from
 * the position: the third dish of 热菜 (`at` = 2) costs 28 + 2 × 2 = ￥32, sold 326 - 2 × 47 = 232,
 * has 58 - 2 × 9 = 40 likes and shows dishHot3.png.
 */
const category = (type: string, picture: string, lowestPrice: number, dishes: string[]) => ({
  type,
  child: dishes.map((dish, at) => {
    // The one space parts name from materials, so neither may contain another: whatever follows a
    // second space would be dropped. Materials are therefore joined with 、.
    const [name, materials] = dish.split(' ');
    return {
      id: String(at + 1),
      name,
      materials,
      soldNumber: String(326 - at * 47),
      support: String(58 - at * 9),
      price: `￥${lowestPrice + at * 2}`,
      image: homePicture(`${picture}${at + 1}.png`),
    };
  }),
});

/**
 * The type doubles as the React key of its category button and must be unique. A longer list needs
 * a picture numbered for each added dish.
 */
const menu = [
  category('热菜', 'dishHot', 28, [
    ...['红烧肉 五花肉、冰糖', '宫保鸡丁 鸡肉、花生', '油焖笋 春笋、酱油'],
    ...['糖醋小排 小排、香醋', '清炒虾仁 虾仁、青豆'],
  ]),
  category('凉菜', 'dishCold', 12, [
    ...['拍黄瓜 黄瓜、蒜', '四喜烤麸 烤麸、木耳', '桂花糖藕 莲藕、糯米'],
    ...['马兰头香干 马兰头、香干', '白切鸡 三黄鸡、姜'],
  ]),
  category('主食', 'dishStaple', 10, [
    ...['葱油拌面 面条、小葱', '咸肉菜饭 大米、青菜', '小馄饨 猪肉、紫菜'],
    ...['生煎 猪肉、芝麻', '炒年糕 年糕、荠菜'],
  ]),
  category('饮品', 'dishDrink', 6, [
    ...['酸梅汤 乌梅、山楂', '豆浆 黄豆', '绿豆汤 绿豆、薄荷'],
    ...['柠檬茶 柠檬、红茶', '鲜榨橙汁 橙子'],
  ]),
];

/** A sample menu. Nothing on it can be put into the cart. */
export default function MealOnLine({ route }: ScreenProps<Partial<MerchantParam>>) {
  // The params are partial, so `id` can be undefined when it is handed on.
  useMerchantAlert(route.params.id);
  const [currentType, setCurrentType] = useState(0);
  // The index is only ever set from `menu` itself; the `?.` below covers the type of an indexed
  // read.
  const current = menu[currentType];
  // Dish ids start again at 1 in each category, so on a switch React reuses the mounted `Dish`
  // components with new props. State added to `Dish` would carry over to another dish. `Discounts`
  // comes last in order to lie on top of the menu.
  return (
    <CartFooterBar text="立即下单" onPress={() => NavigationService.gotoSubmitOrder()}>
      <View style={styles.menu}>
        <View style={styles.categories}>
          {menu.map(({ type }, at) => (
            <Pressable
              key={type}
              role="button"
              style={styles.category}
              onPress={() => setCurrentType(at)}
            >
              <ZText style={TextStyles.body}>{type}</ZText>
            </Pressable>
          ))}
        </View>
        <ScrollView style={layout.filling}>
          <ZText role="heading" style={styles.title}>
            {current?.type}
          </ZText>
          {current?.child.map((dish) => (
            <Dish key={dish.id} dish={dish} />
          ))}
        </ScrollView>
      </View>
      <Discounts />
    </CartFooterBar>
  );
}

/**
 * The type of a dish is taken from what `category` returns, so a field added there is known here
 * without a second declaration.
 */
const Dish = ({ dish }: { dish: ReturnType<typeof category>['child'][number] }) => (
  <View style={styles.dish}>
    <View style={layout.beside}>
      <Image source={dish.image} accessible={false} style={styles.picture} />
      <View style={layout.texts}>
        <ZText style={styles.name}>{dish.name}</ZText>
        <ZText style={TextStyles.note} numberOfLines={1}>
          主辅料{dish.materials}
        </ZText>
        <ZText style={TextStyles.note}>{`月售${dish.soldNumber}  赞${dish.support}`}</ZText>
        <ZText style={TextStyles.price}>{dish.price}</ZText>
      </View>
    </View>
    <View style={layout.line}>
      <Portions way="堂食" />
      <View style={styles.divider} />
      <Portions way="外带" />
    </View>
  </View>
);

/**
 * The amount is a fixed 1, and the minus and plus are plain marks without a handler.
 */
const Portions = ({ way }: { way: string }) => (
  <View style={styles.portions}>
    <ZText style={TextStyles.detail}>{way}</ZText>
    <Mark name="foodDelete.png" size={22} />
    <ZText style={TextStyles.body}>1</ZText>
    <Mark name="addFood.png" size={22} />
  </View>
);

/**
 * Closed, it shows one row. Open, the other rows follow and a shade takes up the rest of the
 * height; a tap on the shade closes it again, as does the arrow.
 */
function Discounts() {
  const [showMoreDiscount, setShowMoreDiscount] = useState(false);
  // The fallback text applies only when `discounts` is empty; `further` is then empty too, and the
  // count reads 0.
  const [first = '暂无优惠', ...further] = discounts;
  return (
    <View style={styles.overlay}>
      <View style={styles.discount}>
        <Mark name="buy.png" size={16} />
        <ZText style={styles.discountText}>{first}</ZText>
        <ZText style={TextStyles.note}>{discounts.length}个活动</ZText>
        <ImageButton
          label="更多优惠"
          source={homePicture('moreGray.png')}
          style={styles.more}
          onPress={() => setShowMoreDiscount(!showMoreDiscount)}
        />
      </View>
      {showMoreDiscount ? (
        <>
          {further.map((text) => (
            <View key={text} style={styles.discount}>
              <Mark name="buy.png" size={16} />
              <ZText style={styles.discountText}>{text}</ZText>
            </View>
          ))}
          <Pressable
            role="button"
            accessibilityLabel="收起"
            style={styles.shade}
            onPress={() => setShowMoreDiscount(false)}
          />
        </>
      ) : null}
    </View>
  );
}

/**
 * Shared by the rows and the menu's top margin, so that the closed strip covers nothing. Three
 * open rows take 120, and the lower 80 lie over the menu.
 */
const discountHeight = 40;

/**
 * The overlay spans the whole content even when closed. With `box-none` it takes no touches
 * itself, so the menu beneath can still be tapped, while its rows and shade can be pressed.
 */
const styles = StyleSheet.create({
  menu: { flex: 1, marginTop: discountHeight, flexDirection: 'row' },
  categories: { width: '20%', backgroundColor: Colors.ground },
  category: { height: 54, alignItems: 'center', justifyContent: 'center' },
  title: { ...TextStyles.detail, paddingHorizontal: 12, paddingTop: 12 },
  dish: { padding: 12, rowGap: 10, borderBottomWidth: 0.5, borderColor: Colors.line },
  picture: { width: 84, height: 84, borderRadius: 5 },
  name: { ...TextStyles.body, fontWeight: '600' },
  portions: { ...layout.line, flex: 1, justifyContent: 'center', columnGap: 8 },
  divider: { width: 1, height: 16, backgroundColor: Colors.line },
  overlay: { ...StyleSheet.absoluteFill, pointerEvents: 'box-none' },
  discount: {
    ...layout.line,
    height: discountHeight,
    paddingHorizontal: 15,
    backgroundColor: Colors.warningTint,
  },
  discountText: { ...TextStyles.detail, flex: 1, color: Colors.warning },
  more: { width: 16, height: 16, tintColor: Colors.muted },
  shade: { flex: 1, backgroundColor: Colors.veil },
});
