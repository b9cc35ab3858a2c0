import { NumberField, type NumberFieldProps } from './NumberField';
import { plainRule } from './numberRules';

interface NumberInputProps extends NumberFieldProps {
  /** When the field is left; 0 for what is no number of the kind. */
  onNumber?: (value: number) => void;
  maxNumber?: number;
  /** Decimals, too. */
  isAllNumber?: boolean;
}

export function NumberInput({
  onNumber,
  maxNumber,
  isAllNumber = false,
  ...field
}: NumberInputProps) {
  const rule = plainRule(isAllNumber, maxNumber);
  return <NumberField {...field} rule={rule} isWhole={!isAllNumber} onValue={onNumber} />;
}
