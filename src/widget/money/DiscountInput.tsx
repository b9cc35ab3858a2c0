import { NumberField, type NumberFieldProps } from './NumberField';
import { discountRule } from './numberRules';

interface DiscountInputProps extends NumberFieldProps {
  /** In hundredths of a 折. Below 100 while it is typed or empty: test that before sending. */
  onActualDiscount?: (discount: number) => void;
}

export const DiscountInput = ({ onActualDiscount, ...field }: DiscountInputProps) => (
  <NumberField {...field} rule={discountRule} onValue={onActualDiscount} />
);
