import { toFen } from '@/core/money';
import { NumberField, type NumberFieldProps } from './NumberField';
import { moneyRule } from './numberRules';

interface MoneyInputProps extends NumberFieldProps {
  /** In fen: at every change, and again when the field is left. An empty field is 0. */
  onActualMoney?: (fen: number) => void;
  /** In yuan. A lower bound is the owner's to check: every amount is small while it is typed. */
  maximum?: number;
}

export const MoneyInput = ({ onActualMoney, maximum = 1_000_000, ...field }: MoneyInputProps) => (
  <NumberField {...field} rule={moneyRule(toFen(maximum))} onValue={onActualMoney} />
);
