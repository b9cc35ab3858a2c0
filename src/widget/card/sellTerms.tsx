import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AccountType } from '@/core/enumerations';
import { toast } from '@/core/events';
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
    title: isPoints ? '积分' : '售价',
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

/**
 * The stock of a listing while its seller edits it. Buyers take pieces meanwhile: an untouched stock
 * is sent as it is by then, and before a changed one is, the seller sees what is left.
 */
export function useStock(store_id: string, loaded: number) {
  const [start, setStart] = useState(loaded);
  const [value, onChange] = useState(loaded);
  /** A change has been sent. The first stock, typed in again, is then no untouched one. */
  const isSent = useRef(false);
  return {
    row: { start, value, onChange },

    /** Nothing when the seller has to look first, or when the server could not be asked. */
    async current(): Promise<number | undefined> {
      if (!store_id) return value;
      const { success, data } = await new ServiceShopManager().callGetSellCardInfoById({
        store_id,
      });
      if (!success) return undefined;
      const left = data.store_count;
      // After a lost answer the server may have the new stock already.
      if (value === left || (value === start && !isSent.current)) return left;
      isSent.current = left === start;
      if (isSent.current) return value;
      setStart(left);
      onChange(left);
      toast(`库存已变为${left}，请重新填写`);
      return undefined;
    },
  };
}

interface StockRowProps {
  title: string;
  value: number;
  onChange: (stock: number) => void;
  canChange?: boolean;
  /** The field begins anew with another one. */
  start?: number;
}

export const StockRow = ({ title, value, onChange, canChange, start }: StockRowProps) => (
  <FormLine title={title}>
    <View style={styles.stock}>
      <NumberStepper
        key={start}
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
