import { shortYuan, toFen } from '@/core/money';
import { validators } from '@/core/validators';

/** What a number field does with a text. */
export interface Verdict {
  /** What the field shows from now on; it keeps its text when this is left out. */
  text?: string;
  /** What the owner is told. */
  value?: number;
  toast?: string;
}

export interface NumberRule {
  typed(text: string): Verdict;
  left(text: string): Verdict;
}

/** Up to two decimals, reported in hundredths. An emptied field must not leave its last value behind. */
function hundredths(typed: string, most: number, wrong: string, tooMuch: string): Verdict {
  if (typed === '') return { text: '', value: 0 };
  const text = typed.replace(/^\./, '0.');
  const number = text.replace(/^(\d+)\.$/, '$1');
  if (!validators.isMoney(number)) return { toast: wrong };
  const value = toFen(number);
  return value > most ? { toast: tooMuch } : { text, value };
}

/** Yuan typed, fen reported. */
export const moneyRule = (mostFen: number): NumberRule => ({
  typed: (text) =>
    hundredths(text, mostFen, '请输入正确的金额', `输入金额需小于${shortYuan(mostFen)}`),
  left: (text) => (validators.isMoney(text) ? { value: toFen(text) } : {}),
});

const wrongDiscount = '请输入正确的折扣';

/** 8.5 折 is reported as 850. */
export const discountRule: NumberRule = {
  typed: (text) => hundredths(text, 1000, wrongDiscount, '不能大于10折'),
  left: (text) =>
    validators.isMoney(text) && Number(text) >= 1 && Number(text) <= 10
      ? { value: toFen(text) }
      : { toast: wrongDiscount },
};

const wrongNumber = '请输入正确的数字';

/** Reports only when the field is left. */
export const plainRule = (isDecimal: boolean, most = Number.MAX_SAFE_INTEGER): NumberRule => ({
  typed(text) {
    if (text === '') return { text };
    const number = Number.parseFloat(text);
    if (!Number.isFinite(number)) return { toast: wrongNumber };
    return number > most ? { toast: '您输入的值大于最大值' } : { text };
  },
  left(text) {
    if (!isDecimal) {
      return /^\d*$/.test(text) ? { value: Number(text) } : { value: 0, toast: '请输入整数' };
    }
    const value = Number.parseFloat(text);
    return Number.isFinite(value) ? { value } : { value: 0, toast: wrongNumber };
  },
});

/** A count of pieces. It may be out of bounds while it is typed, and is put right when left. */
export const countRule = (least: number, most: number): NumberRule => ({
  typed: (text) =>
    /^\d{0,15}$/.test(text) ? { text, value: Number(text) } : { toast: '请输入整数' },
  left(text) {
    const value = Math.min(Math.max(Number(text), least), most);
    return { text: String(value), value: value === Number(text) ? undefined : value };
  },
});
