/*
 * Draws the form for a store's shelves: a description of the store, then one section for coupons
 * and one for member cards. The inputs are given neither a value nor a change handler, so the page
 * itself never learns what is typed. The row for adding a coupon answers with an alert.
 */
import { Image, StyleSheet, View } from 'react-native';
import { showAlert } from '@/platform/alert';
import { FormPage } from '@/widget/form/FormPage';
import { ZTextInput } from '@/widget/form/ZTextInput';
import { Row } from '@/widget/row/Row';
import { Block, Section } from '@/widget/row/Section';
import { Colors, TextStyles } from '@/widget/theme';
import { ZText } from '@/widget/ZText';

/** The look of a store's shelves, with a made-up coupon. Nothing typed here is kept. */
export default function StoreManage() {
  // Both sections come from one `map` over their titles, so a change to the sample item or to the
  // row for adding shows up in both. The title is also the React key, which means that two
  // sections can't share one.
  return (
    <FormPage>
      <Block style={styles.line}>
        <Image source={require('@assets/icons/orvane/icon.png')} style={styles.store} />
        <ZTextInput multiline aria-label="店铺说明" placeholder="编辑店铺说明" style={styles.box} />
      </Block>
      {['已上架的优惠券', '已上架的会员卡'].map((title) => (
        <Section key={title} title={title}>
          <View style={[styles.line, styles.item]}>
            <View style={styles.coupon}>
              <ZText style={TextStyles.note}>咖啡半价券</ZText>
              <Image source={require('@assets/icons/orvane/coupon.png')} style={styles.picture} />
            </View>
            <ZTextInput
              multiline
              numberOfLines={4}
              aria-label="说明"
              placeholder="长期出售各种优惠券，量大价格从优"
              style={styles.box}
            />
            <ZText>单价</ZText>
            <ZTextInput aria-label="单价" placeholder="2" style={styles.price} />
            <ZText>元</ZText>
          </View>
          <Row
            title="添加优惠券"
            icon={require('@assets/icons/orvane/more.png')}
            iconSize={60}
            onPress={() => showAlert('', '添加更多')}
          />
        </Section>
      ))}
    </FormPage>
  );
}

/**
 * The common ground of the two input styles, spread first so that `box` and `price` can override
 * it. `minWidth: 0` lets an input shrink inside a row; in a browser it would otherwise hold its
 * natural width and push its neighbours out.
 */
const field = { minWidth: 0, padding: 8, borderRadius: 4, backgroundColor: Colors.ground };

/**
 * `box` takes the width that the pictures, the labels and the fixed price field leave in a `line`.
 */
const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', columnGap: 10 },
  item: { padding: 15 },
  store: { width: 80, height: 80 },
  box: { ...field, flex: 1, height: 80, fontSize: 13, textAlignVertical: 'top' },
  coupon: { alignItems: 'center', rowGap: 2 },
  picture: { width: 80, height: 60 },
  price: { ...field, width: 48, height: 36, textAlign: 'center' },
});
