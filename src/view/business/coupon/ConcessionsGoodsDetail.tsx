/*
 * Shows a fixed coupon in one scrolling page: pictures and title on top, then the stock rules and
 * the discount rules. All the content comes from the constants of the module, and the component
 * reads no route parameters and keeps no state.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { PhotoPickerGrid } from '@/widget/form/PhotoPickerGrid';
import { PageContainer } from '@/widget/page/PageContainer';
import { InfoRows } from '@/widget/record/InfoRows';
import { Section } from '@/widget/row/Section';
import { Colors } from '@/widget/theme';
import { samplePicture } from '../samplePicture';

/**
 * Nine entries of the same picture, enough to show a filled grid.
 */
const pictures = Array.from({ length: 9 }, () => samplePicture);

/**
 * Pairs of label and value in the order shown. `as const` types each as a readonly pair and not as
 * a `string[]` of unknown length.
 */
const stockRules = [
  ['优惠券编号:', '201809090001'],
  ['优惠券售价:', '120'],
  ['优惠券现库存:', '1200'],
  ['库存预警值:', '20'],
  ['核销方式:', '扫码核销'],
  ['状态:', '预售'],
] as const;

/**
 * Same shape as `stockRules`, since both go to `InfoRows`.
 */
const discountRules = [
  ['有效时间:', '2018-09-09 至 2019-09-09'],
  ['特殊日期:', '五一购买打骨折'],
  ['使用规则:', '每张优惠群仅限一人使用'],
  ['不可用日期:', '国庆不能使用'],
  ['优惠内容:', '包含景区门票等的规划'],
  ['温馨提示:', '请带好随身物品'],
] as const;

/** A sample coupon on sale, the same whichever goods have opened it. */
export default function ConcessionsGoodsDetail() {
  return (
    <PageContainer isGrey>
      <ScrollView>
        <View style={styles.top}>
          <PhotoPickerGrid imageUrl={pictures} isShowAdd={false} />
          <InfoRows title="云栖山景区环湖骑行门票优惠券" rows={[['指定店铺:', '全国通用']]} />
        </View>
        <Section>
          <InfoRows title="库存上架规则" rows={stockRules} />
        </Section>
        <Section>
          <InfoRows title="优惠规则" rows={discountRules} />
        </Section>
      </ScrollView>
    </PageContainer>
  );
}

const styles = StyleSheet.create({ top: { backgroundColor: Colors.surface } });
