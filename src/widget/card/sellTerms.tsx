import { StyleSheet, View } from 'react-native';
import { AccountType } from '@/core/enumerations';
import { fenPerYuan, yuan } from '@/core/money';
import { ServiceShopManager } from '@/service/ServiceShopManager';
import { FormLine } from '../form/FormRow';
import { PhotoPickerGrid } from '../form/PhotoPickerGrid';
import type { Upload, useUploadedPictures } from '../form/useUploadedPictures';
import { NumberStepper } from '../money/NumberStepper';
import { Section } from '../row/Section';

/** How a store of an `AccountType` prices what it sells. The field reports hundredths, of points too. */
export function pricingOf(permission: number) {
  const isPoints = permission === AccountType.AccountType_IntegralStore;
  const scale = isPoints ? fenPerYuan : 1;
  return {
    isPoints,
    hint: isPoints ? '兑换该商品所需积分' : undefined,
    shown: (price: number) => (isPoints ? String(price) : yuan(price)),
    held: (price: number) => price * scale,
    sent: (held: number) => held / scale,
    rule: (held: number) =>
      permission === AccountType.AccountType_User && held === 0 && '请输入正确的售卖价格',
  };
}

export const originOf = ([send_province = '', send_city = '', send_county = '']: string[]) => ({
  send_province,
  send_city,
  send_county,
});

export const uploadStorePicture: Upload = ({ path }) =>
  new ServiceShopManager().callUploadStoreImage([path]);

interface StockRowProps {
  title: string;
  value: number;
  onChange: (stock: number) => void;
  canChange?: boolean;
}

export const StockRow = ({ title, value, onChange, canChange }: StockRowProps) => (
  <FormLine title={title}>
    <View style={styles.stock}>
      <NumberStepper
        label="库存"
        num={value}
        canChange={canChange}
        callBack={(count) => onChange(count)}
      />
    </View>
  </FormLine>
);

export const PictureBlock = ({ of }: { of: ReturnType<typeof useUploadedPictures> }) => (
  <Section>
    <PhotoPickerGrid {...of.grid} />
  </Section>
);

const styles = StyleSheet.create({
  stock: { alignItems: 'flex-end' },
});
