/*
 * Puts a list of cards on sale in one request. Each card gets a `Terms` record in the form's
 * `offers`, in the order of the incoming list, and `change` replaces one record by its place
 * there. On submit the prices are checked first, then `send` splits the records into one array per
 * field. Without any cards the submit button is disabled.
 */
import { StyleSheet, View } from 'react-native';
import { AccountType, CardTypeContext } from '@/core/enumerations';
import { StoreEvents, toast } from '@/core/events';
import type { CardBagSellParam } from '@/navigation/params';
import type { ScreenProps } from '@/navigation/stack';
import type { CardTicketList } from '@/service/ServiceCardBagManager';
import { ServiceShopManager } from '@/service/ServiceShopManager';
import { kindPicture } from '@/widget/card/cardPicture';
import { pricingOf, StockRow } from '@/widget/card/sellTerms';
import { tellCardLists } from '@/widget/card/tellCardLists';
import { FormPage } from '@/widget/form/FormPage';
import { FormLine } from '@/widget/form/FormRow';
import { type Shipping, ShippingRows } from '@/widget/form/ShippingRows';
import { submitOnce } from '@/widget/form/submitOnce';
import { useForm } from '@/widget/form/useForm';
import { MoneyInput } from '@/widget/money/MoneyInput';
import { ProductImageItem } from '@/widget/order/ProductImageItem';
import { useHeader } from '@/widget/page/useHeader';
import { Section } from '@/widget/row/Section';
import { TextStyles } from '@/widget/theme';
import { ZText } from '@/widget/ZText';

interface Terms {
  card: CardTicketList;
  count: number;
  price: number;
  shipping: Shipping;
}

/** Puts several cards of the card bag on sale, each with its own stock, price and shipping. */
export default function AddSellCardFromCardBag({ route }: ScreenProps<Partial<CardBagSellParam>>) {
  const { listData = [], permission = AccountType.AccountType_User } = route.params;
  const pricing = pricingOf(permission);
  useHeader({ title: '添加' });
  // All cards start from this one object. That works because `change` puts a new shipping value in
  // a card's record and leaves the shared one as it was.
  const shipping: Shipping = { isNeeded: false, isFree: true, place: [] };
  const form = useForm({
    offers: listData.map((card): Terms => ({ card, count: 0, price: 0, shipping })),
  });
  const { offers } = form.values;

  // Builds on the held offers instead of those of this render, so changes made in quick succession
  // do not undo each other. With three offers, `change(1, { count: 3 })` replaces the second
  // record and keeps the other two as they are.
  const change = (at: number, part: Partial<Terms>) =>
    form.set((held) => ({
      offers: held.offers.map((terms, place) => (place === at ? { ...terms, ...part } : terms)),
    }));

  // The arrays run in parallel: position n in each belongs to the same card, so none may be
  // filtered or sorted alone. A place of `['A', 'B', 'C']` is sent as `A,B,C`, an empty one as a
  // single space, and the two flags as 1 or 0.
  const send = () =>
    new ServiceShopManager().callAddCardFormCardBagToWarehouse({
      card_id: offers.map(({ card }) => card.id),
      store_count: offers.map(({ count }) => count),
      card_price: offers.map(({ price }) => pricing.sent(price)),
      place_delivery: offers.map((terms) => terms.shipping.place.join(',') || ' '),
      is_need_logistics: offers.map((terms) => Number(terms.shipping.isNeeded)),
      is_free_packages: offers.map((terms) => Number(terms.shipping.isFree)),
    });
  const submit = () => {
    // Written as a negated `>=` so that `NaN` counts as unpriced too; `price < 1` would let it
    // through. Prices of 5, 0 and 8 give index 1, and the message names card 2. Only the first
    // such card is reported.
    const unpriced = offers.findIndex(({ price }) => !(price >= 1));
    if (unpriced >= 0) return toast(`请填写第${unpriced + 1}条${pricing.title}`);
    // The pickers and the form that led here close with it.
    return submitOnce(send, {
      onSuccess: tellCardLists,
      event: StoreEvents.MineStoreManager_Refresh,
      payload: {},
      back: 3,
    });
  };

  return (
    <FormPage action="提交" disabled={offers.length === 0} onSubmit={submit}>
      {offers.map((terms, at) => (
        <Section key={terms.card.id}>
          <CardHead card={terms.card} />
          <StockRow title="库 存" value={terms.count} onChange={(count) => change(at, { count })} />
          <FormLine title={`${pricing.title}:`}>
            <MoneyInput
              label={pricing.title}
              placeholder={pricing.hint ?? '￥00.00'}
              onActualMoney={(price) => change(at, { price })}
            />
          </FormLine>
          <ShippingRows
            value={terms.shipping}
            onChange={(next) => change(at, { shipping: next })}
          />
        </Section>
      ))}
    </FormPage>
  );
}

/**
 * The card's type picks both the picture and the caption in the last line.
 */
const CardHead = ({ card }: { card: CardTicketList }) => (
  <View style={styles.head}>
    <ProductImageItem
      imageUrl={kindPicture(card.card_type)}
      imageTitle={card.card_use_shop}
      imageContext={card.card_name}
    />
    <View style={styles.texts}>
      <ZText style={TextStyles.body}>{card.card_name}</ZText>
      <ZText style={TextStyles.note}>{card.card_use_shop}</ZText>
      <ZText style={TextStyles.note}>有效期:{card.time_bucket}</ZText>
      <ZText style={TextStyles.note}>{CardTypeContext[card.card_type]}</ZText>
    </View>
  </View>
);

const styles = StyleSheet.create({
  head: { padding: 15, flexDirection: 'row', columnGap: 12 },
  texts: { flex: 1, justifyContent: 'space-between' },
});
