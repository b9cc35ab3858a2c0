import { randomUUID } from 'node:crypto';
import { getFormatDateStr } from '@/core/dateFormat';
import {
  HopeConcessional,
  UserMarketPaymentState,
  UserMarketPaymentType,
} from '@/core/enumerations';
import { isAmount } from '@/core/money';
import {
  type Concession,
  concessionOf,
  hopedConcession,
  isDemanded,
  isDiscount,
  isProvided,
  mostMarginPercent,
  priceOf,
  readTime,
  wrongDiscount,
} from '@/core/offerTerms';
import type { ResponseRadiusPOIData } from '@/service/ServiceBaiduPOI';
import { DiscountFrom, RequestAddPayForOtherOrShareBill } from '@/service/ServiceMarketPayment';
import { addControls } from '../control';
import { Refusal } from '../refusal';
import { nextTime } from './paging';
import { people } from './people';
import { places, type Spot } from './places';
import { ownPictures } from './uploads';

const {
  UserMarketPaymentState_Release: released,
  UserMarketPaymentState_Stop: stopped,
  UserMarketPaymentState_Completed: completed,
} = UserMarketPaymentState;

type Terms = Partial<RequestAddPayForOtherOrShareBill>;

export const shopOf = ({ name, simple_name, address }: ResponseRadiusPOIData) => ({
  pay_shop_name: simple_name,
  branch_name: name.slice(simple_name.length).replace(/[()]/g, ''),
  address_detail: address,
});

/** An offer to pay for others at a shop or to share a bill there, or the wish for one. */
export class Offer extends RequestAddPayForOtherOrShareBill {
  readonly id = randomUUID();
  readonly time = nextTime();
  /** `UserMarketPaymentState`. A demand is published once it is paid. */
  status: number;

  constructor(
    readonly ownerId: string,
    terms: Terms,
  ) {
    super();
    Object.assign(this, terms);
    this.concessional_name ||= this.title;
    this.status = this.isProvided ? released : stopped;
    if (!this.isProvided) this.settleHope();
  }

  get isProvided(): boolean {
    return isProvided(this.user_market_payment_type);
  }

  get branches(): ResponseRadiusPOIData[] {
    return this.poi_id.flatMap((id) => places.find(id) ?? []);
  }

  /** An offer for one branch holds in all of them. */
  get shops(): string[] {
    return this.branches.map(({ simple_name }) => simple_name);
  }

  /** The branch that it is shown under. */
  get shop() {
    return shopOf(this.branches[0] as ResponseRadiusPOIData);
  }

  get concession(): Concession {
    return this.isProvided
      ? concessionOf(this.concessional_discount, this.concessional_money)
      : hopedConcession(this.hope_concessional_type, this.min_concessional);
  }

  /** What the platform keeps of a demand that has been served: one in a hundred. */
  get serviceCharge(): number {
    return this.isProvided ? 0 : Math.floor(this.accept_pay / 100);
  }

  get isOver(): boolean {
    return readTime(this.limit_end_time) <= Date.now();
  }

  /** Off the market it is its owner's draft again. */
  isShownTo(viewerId: string): boolean {
    return this.status === released || this.ownerId === viewerId;
  }

  /** Why nobody can take it up now, if so. */
  get refusal(): string | undefined {
    if (this.status !== released)
      return this.isProvided ? '该发布已停止' : '该需求已被接单或已停止';
    if (this.isOver) return '该发布已过期';
    return readTime(this.limit_start_time) > Date.now() ? '该发布尚未开始' : undefined;
  }

  /** A demand shows one hope only, so an amount off, alone or on top, makes it an amount. */
  private settleHope(): void {
    const { concessional_discount, concessional_money } = this.concession;
    const whole = concessionOf(concessional_discount, concessional_money + this.min_money);
    this.accept_pay = priceOf(this.amount_total, whole);
    if (this.min_money <= 0) return;
    this.hope_concessional_type = HopeConcessional.HopeConcessional_money;
    this.min_concessional = this.amount_total - this.accept_pay;
    this.min_money = 0;
  }
}

const mostPictures = 6;

export function checkPictures(ownerId: string, ids: string[], most = mostPictures): void {
  if (ids.length > most) throw new Refusal(`最多上传${most}张图片`);
  ownPictures(ownerId, ids);
}

const isTime = (text: string) => getFormatDateStr(readTime(text) || 0) === text;

/** What must hold for an offer, and what its owner is told otherwise. */
function rulesOf(offer: Offer): [holds: boolean, refusal: string][] {
  const { margin, limit_start_time: start, limit_end_time: end } = offer;
  const { concessional_discount: discount, concessional_money: money } = offer.concession;
  const { concessional_lower: lower, concessional_upper: upper, amount_total: total } = offer;
  const sources: number[] = Object.values(DiscountFrom);
  const ofRole: [boolean, string][] = offer.isProvided
    ? [
        [isAmount(margin) && margin <= mostMarginPercent, '保证金需在总金额的0%-50%间'],
        [upper === 0 || lower <= upper, '最小金额不能大于最大金额'],
        [sources.includes(offer.discount_from_type), '请选择正确的优惠来源'],
      ]
    : [
        [isDemanded(offer.user_market_payment_type), '请选择正确的类型'],
        [offer.accept_pay >= 1, '请输入合适的价格'],
        [isAmount(margin) && margin * 2 <= total, '保证金不能大于总额的50%'],
      ];
  return [
    [offer.title.trim() !== '' && offer.title.length <= 100, '请填写正确的需求'],
    [offer.shops.length > 0 && offer.shops.length === offer.poi_id.length, '店铺不存在'],
    [[money, lower, upper, total, offer.min_money].every(isAmount), '金额不正确'],
    [discount + money > 0, '请输入正确的优惠'],
    [discount === 0 || (isAmount(discount) && isDiscount(discount)), wrongDiscount],
    ...ofRole,
    [offer.remark.length <= 500, '备注不能超过500字'],
    [[start, end].every((time) => time === '' || isTime(time)), '请输入正确的时间格式'],
    [end === '' || start < end, '结束时间需晚于开始时间'],
    [!offer.isOver, '结束时间已过，请重新设置时间'],
  ];
}

function checked(ownerId: string, terms: Terms): Offer {
  const offer = new Offer(ownerId, terms);
  const broken = rulesOf(offer).find(([holds]) => !holds);
  if (broken) throw new Refusal(broken[1]);
  checkPictures(ownerId, offer.images);
  return offer;
}

const made = new Map<string, Offer>();

function keep(offer: Offer): Offer {
  made.set(offer.id, offer);
  return offer;
}

export const offers = {
  /** As it is given: for seeds and controls. */
  add: (ownerId: string, terms: Terms) => keep(new Offer(ownerId, terms)),
  publish: (ownerId: string, terms: Terms) => keep(checked(ownerId, terms)),

  find: (id: string) => made.get(id),
  of: (ownerId: string) => [...made.values()].filter((offer) => offer.ownerId === ownerId),

  /** An offer of that role, if one is named, or a refusal that the asking user gets to read. */
  get(id: string, role?: 'provider' | 'demander'): Offer {
    const offer = made.get(id);
    if (!offer || (role && offer.isProvided !== (role === 'provider'))) {
      throw new Refusal('该发布不存在或已删除');
    }
    return offer;
  },

  own(ownerId: string, id: string, role?: 'provider' | 'demander'): Offer {
    const offer = offers.get(id, role);
    if (offer.ownerId !== ownerId) throw new Refusal('只能操作自己的发布');
    return offer;
  },

  /** An empty title leaves the offer its own. Orders keep the terms they were made on. */
  update(offer: Offer, terms: Terms): void {
    if (offer.status !== stopped) throw new Refusal('请先停止发布再编辑');
    const changed = { ...offer, ...terms, title: terms.title || offer.title };
    Object.assign(offer, checked(offer.ownerId, changed), { status: stopped });
  },

  /** A provider's offer; demands come and go with their orders. */
  setReleased(offer: Offer, isReleased: boolean): void {
    if (isReleased && offer.isOver) throw new Refusal('结束时间已过，请重新设置时间');
    offer.status = isReleased ? released : stopped;
  },

  remove(offer: Offer): void {
    if (offer.status !== stopped && offer.status !== completed) {
      throw new Refusal('该订单处于发布中，暂时不能关闭');
    }
    made.delete(offer.id);
  },

  open: () => [...made.values()].filter(({ refusal }) => !refusal),

  at: (shop: string) => offers.open().filter(({ shops }) => shops.includes(shop)),

  /** The nearest branch of each shop that has offers. */
  shopsNear(spot: Spot) {
    const missing = new Set(offers.open().flatMap((offer) => offer.shops));
    return places
      .near(spot)
      .filter(({ simple_name }) => missing.delete(simple_name))
      .map((place) => ({ place, offers: offers.at(place.simple_name) }));
  },
};

interface OfferOrder extends Terms {
  owner: string;
  shop: string;
}

/** Any branch will do where the shop is meant. */
const somewhere = { latitude: 31.23, longitude: 121.47 };

/** An offer that holds in a shop, whose name is one of the logos'. */
export function offerAt({ owner, shop, ...terms }: OfferOrder): Offer {
  const branch = places.branchNear(somewhere, shop);
  if (!branch) throw new Error(`there is no shop ${shop}`);
  return offers.add(people.named(owner).id, {
    title: shop,
    user_market_payment_type: UserMarketPaymentType.UserMarketPaymentType_PayForOther,
    poi_id: [branch.uid],
    ...terms,
  });
}

addControls({
  offer: (order: OfferOrder) => offerAt(order).id,
  /** The ids of the places at which an offer holds. */
  offerPlaces: ({ offer }: { offer: string }) => offers.get(offer).poi_id,
});
