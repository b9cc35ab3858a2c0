/*
 * Supplies the inputs for the money terms of an offer, and the rows that they stand in. Numbers
 * are kept in hundredths: `inField` makes the first text from them, and the fields report what is
 * typed in hundredths again. `ConcessionFields` shows the discount, the money or both by type, and
 * passes on only the part that changed.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { yuan } from '@/core/money';
import type { Concession } from '@/core/offerTerms';
import { FormLine, FormRow } from '@/widget/form/FormRow';
import type { TextProps } from '@/widget/form/useForm';
import { DiscountInput } from '@/widget/money/DiscountInput';
import { MoneyInput } from '@/widget/money/MoneyInput';
import { fieldStyle, RowHeading, Unit } from './offerParts';

/**
 * `DiscountStep` uses these as positions of its radio buttons, so their order has to match the
 * texts there.
 */
export const ConcessionalType = {
  Concessional_Discount: 0,
  Concessional_Money: 1,
  Concessional_DiscountAndMoney: 2,
} as const;

/**
 * Reads the type off the amounts: money 500 without a discount gives 1, money 500 with a discount
 * gives 2.
 */
export function concessionTypeOf({
  concessional_discount,
  concessional_money,
}: Concession): number {
  // Money is looked at first, so a concession with both at 0 counts as a discount.
  if (!concessional_money) return ConcessionalType.Concessional_Discount;
  return concessional_discount
    ? ConcessionalType.Concessional_DiscountAndMoney
    : ConcessionalType.Concessional_Money;
}

/** What a field for hundredths begins with: nothing for 0. */
export const inField = (hundredths: number) => (hundredths ? yuan(hundredths) : '');

/** Number fields and their units, side by side. */
export const Fields = ({ children }: { children: ReactNode }) => (
  <View style={styles.fields}>{children}</View>
);

interface FieldProps {
  /** The text at first. */
  value: string;
  label: string;
  placeholder?: string;
  /**
   * For `MoneyField`, which shows ￥ without it; `DiscountField` has a fixed unit.
   */
  unit?: string;
  /**
   * Gets the number, not the text: 12.50 arrives as 1250.
   */
  onChange: (hundredths: number) => void;
}

/**
 * `onChange` is taken out of the props before they are spread, because it expects hundredths and
 * is to be called through `onActualMoney` only.
 */
export const MoneyField = ({ unit = '￥', onChange, ...field }: FieldProps) => (
  <>
    <MoneyInput {...field} selectTextOnFocus style={fieldStyle} onActualMoney={onChange} />
    <Unit text={unit} />
  </>
);

export const DiscountField = ({ onChange, ...field }: FieldProps) => (
  <>
    <DiscountInput {...field} selectTextOnFocus style={fieldStyle} onActualDiscount={onChange} />
    <Unit text="折" />
  </>
);

interface ConcessionFieldsProps {
  /** `ConcessionalType` */
  type: number;
  initial: Concession;
  onChange: (part: Partial<Concession>) => void;
}

/**
 * Each condition drops a field for the one type that excludes it, so the combined type shows both.
 * Hiding a field does not reset its value; `DiscountStep` does that when the type changes.
 */
export const ConcessionFields = ({ type, initial, onChange }: ConcessionFieldsProps) => (
  <Fields>
    {type === ConcessionalType.Concessional_Money ? null : (
      <DiscountField
        label="折扣"
        placeholder="请输入折扣"
        value={inField(initial.concessional_discount)}
        onChange={(concessional_discount) => onChange({ concessional_discount })}
      />
    )}
    {type === ConcessionalType.Concessional_Discount ? null : (
      <MoneyField
        label="优惠金额"
        placeholder="请输入金额"
        value={inField(initial.concessional_money)}
        onChange={(concessional_money) => onChange({ concessional_money })}
      />
    )}
  </Fields>
);

/** A row that may stay empty. Its title stands above it, because its hints are long. */
export const OptionalRow = ({ title, children }: { title: string; children: ReactNode }) => (
  <View>
    <RowHeading title={title} hint="(选填)" />
    {children}
  </View>
);

/**
 * For fields that share a single line. Children that bring lines of their own, like the limits in
 * `DetailStep`, go straight into `OptionalRow`.
 */
export const OptionalFields = ({ title, children }: { title: string; children: ReactNode }) => (
  <OptionalRow title={title}>
    <FormLine>
      <Fields>{children}</Fields>
    </FormLine>
  </OptionalRow>
);

/**
 * What follows the spread wins over the same names in `text`. The label is set for screen readers
 * because the visible title belongs to `OptionalRow`, not to the input.
 */
export const RemarkRow = (text: TextProps) => (
  <OptionalRow title="备注">
    <FormRow {...text} multiline accessibilityLabel="备注" placeholder="请输入相应备注" />
  </OptionalRow>
);

const styles = StyleSheet.create({
  fields: { flexDirection: 'row', alignItems: 'center' },
});
