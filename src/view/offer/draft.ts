import { fenPerYuan } from '@/core/money';
import {
  exactPrice,
  isDiscount,
  kindOf,
  mostMarginPercent,
  wrongDiscount,
} from '@/core/offerTerms';
import type { NewOffer } from './publishing';
import { windowRefusal } from './timeWindow';

/** An offer that is being put together step by step. Money is in fen. */
export const emptyDraft = {
  shopName: '',
  POIId: [] as string[],
  needTitle: '',
  concessional_discount: 0,
  concessional_money: 0,
  /** 0 to pay for another, 1 to pool a bill. */
  paymentType: 0,
  /** 0 has a discount, 1 wants one. */
  provideType: 0,
  limit_start_time: '',
  limit_end_time: '',
  /** A provider's is a percent, a demander's an amount. */
  margin: 0,
  minMoney: 0,
  maxMoney: 0,
  originalPrice: 0,
  needRemark: '',
  billImage: [] as string[],
};

export type Draft = typeof emptyDraft;

export const ViewType = {
  shopName: 0,
  addNeed: 1,
  discountsDetail: 2,
  publishNeed: 3,
  privateDetail: 4,
  needDetail: 5,
} as const;
export type ViewType = (typeof ViewType)[keyof typeof ViewType];

const { shopName, addNeed, discountsDetail, publishNeed, privateDetail, needDetail } = ViewType;

export const isDemand = (draft: Draft) => draft.provideType === 1;
export const kindOfDraft = (draft: Draft) => kindOf(draft.paymentType, draft.provideType);

/** The steps in their order; only a demand has a bill. */
export const wayOf = (draft: Draft): ViewType[] => [
  ...[shopName, addNeed, discountsDetail, publishNeed],
  ...(isDemand(draft) ? [needDetail] : []),
  privateDetail,
];

type Refusal = string | false;

const hasNoConcession = (draft: Draft) => !draft.concessional_discount && !draft.concessional_money;
const discountRefusal = ({ concessional_discount: discount }: Draft) =>
  discount !== 0 && !isDiscount(discount) && wrongDiscount;
const wrongLimits = '最小金额不能大于最大金额';
const tooLittle = '商品原价不能低于1元';

function marginRefusal(draft: Draft): Refusal {
  const { margin, originalPrice } = draft;
  if (!isDemand(draft) && !Number.isInteger(margin)) return '保证金请输入整数百分比';
  const most = isDemand(draft) ? originalPrice / 2 : mostMarginPercent;
  return margin > most && '保证金不能大于50%';
}

interface Step {
  /** What it hands to the screen when it is done. */
  fields: (keyof Draft)[];
  refusal?: (draft: Draft, isEdit: boolean) => Refusal;
}

export const steps: Record<ViewType, Step> = {
  [shopName]: {
    fields: ['shopName', 'POIId'],
    refusal: ({ POIId }) => POIId.length === 0 && '请输入正确的店铺名称',
  },
  [addNeed]: { fields: ['needTitle'], refusal: ({ needTitle }) => !needTitle && '请填写需求' },
  [discountsDetail]: {
    fields: ['concessional_discount', 'concessional_money'],
    refusal: (draft) => (hasNoConcession(draft) ? '请输入正确的优惠' : discountRefusal(draft)),
  },
  [publishNeed]: { fields: ['paymentType', 'provideType'] },
  [needDetail]: {
    fields: ['originalPrice', 'billImage', 'needRemark'],
    refusal: ({ originalPrice }, isEdit) =>
      isEdit ? originalPrice === 0 && '请输入原价' : originalPrice < fenPerYuan && tooLittle,
  },
  [privateDetail]: {
    // The deposit goes with the role that it was typed for.
    fields: ['limit_start_time', 'limit_end_time', 'provideType', 'margin', 'minMoney', 'maxMoney'],
    refusal: (draft) =>
      !isDemand(draft) && draft.maxMoney > 0 && draft.minMoney >= draft.maxMoney
        ? wrongLimits
        : marginRefusal(draft) || windowRefusal(draft),
  },
};

/** A changed role takes the deposit away: 20 percent are not 20 fen. */
export function changed(draft: Draft, changes: Partial<Draft>): Draft {
  const next = { ...draft, ...changes };
  return next.provideType === draft.provideType ? next : { ...next, margin: changes.margin ?? 0 };
}

/** The draft after a step has handed over its fields. */
export const withStep = (draft: Draft, step: ViewType, entered: Draft) =>
  changed(draft, Object.fromEntries(steps[step].fields.map((name) => [name, entered[name]])));

/** Steps can be changed one by one afterwards, so what ties them together is checked once more. */
export function refusalOf(draft: Draft): Refusal {
  if (!draft.needTitle) return '请填写正确的需求';
  if (draft.maxMoney > 0 && draft.minMoney > draft.maxMoney) return wrongLimits;
  if (draft.POIId.length === 0) return '请填写正确的适用店铺';
  if (hasNoConcession(draft)) return '请选择正确的折扣';
  if (!isDemand(draft)) return false;
  if (exactPrice(draft.originalPrice, draft) < 1) return '请输入合适的价格';
  return draft.originalPrice < fenPerYuan ? tooLittle : marginRefusal(draft);
}

export function offerOf(draft: Draft): NewOffer {
  const { concessional_discount, concessional_money, limit_start_time, limit_end_time } = draft;
  const ofRole = isDemand(draft)
    ? {
        amount_total: draft.originalPrice,
        min_concessional: concessional_discount,
        min_money: concessional_money,
        accept_pay: exactPrice(draft.originalPrice, draft),
      }
    : {
        concessional_discount,
        concessional_money,
        concessional_lower: draft.minMoney,
        concessional_upper: draft.maxMoney,
      };
  return {
    ...ofRole,
    title: draft.needTitle,
    user_market_payment_type: kindOfDraft(draft),
    poi_id: draft.POIId,
    margin: draft.margin,
    remark: draft.needRemark,
    images: draft.billImage,
    limit_start_time,
    limit_end_time,
  };
}
