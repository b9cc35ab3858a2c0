/*
 * Edits one offer of the user's store: the outer component loads the listing and opens the rule
 * editor, the inner form holds the edits and sends them. Price and shipping live in `form`, while
 * stock, pictures and the wished state each have a holder of their own, and `send` gathers them
 * into a single request. The rules are not part of that request; they are saved by the rule
 * editor, whose event reloads the listing here.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { AccountType, UserMarketStoreStatus, UserMarketStoreStatusText } from '@/core/enumerations';
import { EventNames, StoreEvents, toast } from '@/core/events';
import { NavigationService } from '@/navigation/NavigationService';
import type { CardSellDetailSetParam } from '@/navigation/params';
import type { ScreenProps } from '@/navigation/stack';
import { ImageUrl } from '@/service/ImageUrl';
import { validityOf } from '@/service/records/CardRule';
import { type SellCardInfoById, ServiceShopManager } from '@/service/ServiceShopManager';
import { CardRuleView } from '@/widget/card/CardRuleView';
import {
  originOf,
  PictureBlock,
  pricingOf,
  StockRow,
  uploadStorePicture,
  useStock,
} from '@/widget/card/sellTerms';
import { FormPage } from '@/widget/form/FormPage';
import { FormLine } from '@/widget/form/FormRow';
import { RadioButtonGroup } from '@/widget/form/RadioButtonGroup';
import { ShippingRows } from '@/widget/form/ShippingRows';
import { cancelled, submitOnce } from '@/widget/form/submitOnce';
import { useForm } from '@/widget/form/useForm';
import { useUploadedPictures } from '@/widget/form/useUploadedPictures';
import { MoneyInput } from '@/widget/money/MoneyInput';
import { SellGoodsInfoView } from '@/widget/money/SellGoodsInfoView';
import { HeaderButton } from '@/widget/page/HeaderButton';
import { useHeader } from '@/widget/page/useHeader';
import { LoadedPage } from '@/widget/record/LoadedPage';
import { useLoaded } from '@/widget/record/useLoaded';
import { Section } from '@/widget/row/Section';
import { ZText } from '@/widget/ZText';

/**
 * Short names for the states, so that the table of moves below reads as from and to.
 */
const {
  UserMarketStoreStatus_Normal: saved,
  UserMarketStoreStatus_SellOut: soldOut,
  UserMarketStoreStatus_Rejected: rejected,
  UserMarketStoreStatus_ApplySale: inReview,
  UserMarketStoreStatus_Down: down,
  UserMarketStoreStatus_Shelves: onShelves,
} = UserMarketStoreStatus;

/** The one change of state that is offered in each state. */
const moves = [
  { from: [saved, rejected], text: '申请上架', to: inReview },
  { from: [soldOut, down], text: '上架', to: onShelves },
  { from: [inReview, onShelves], text: '下架', to: down },
];
/**
 * Stands for no wished state, both as the first value of `target` and as the `sell_state` of a
 * request that leaves the state alone.
 */
const noMove = -1;

/** A card that the user's store offers: its stock, price, shipping, pictures and state. */
export default function CardSellDetailSet({ route }: ScreenProps<Partial<CardSellDetailSetParam>>) {
  // Without a `permission` in the route the listing is priced as for an ordinary user, and without
  // `canEditStock` the stock may be changed.
  const { cardID = '', permission = AccountType.AccountType_User } = route.params;
  const { canEditStock = true } = route.params;
  // What has been edited outlives a reload: only the rules are saved on another screen.
  const listing = useLoaded(
    () => new ServiceShopManager().callGetSellCardInfoById({ store_id: cardID }),
    { keys: [cardID], events: [EventNames.CardSellDetailSet] },
  );

  // `listing.data` may still be absent while loading, hence the optional access; the header button
  // stays disabled until then, so the editor isn't opened without the stored rule.
  const editRules = () =>
    NavigationService.gotoUpdateRegulation({
      CardId: cardID,
      PageInto: 'CardSellDetailSet',
      cardRuler: listing.data?.card_rule,
    });
  useHeader({
    title: '管理',
    right: <HeaderButton text="规则" disabled={!listing.data} onPress={editRules} />,
  });

  return (
    <LoadedPage of={listing} scrolls={false} isGrey>
      {(card) => <ListingForm {...{ card, cardID, permission, canEditStock }} />}
    </LoadedPage>
  );
}

/**
 * `Required` turns the optional route parameters into mandatory ones, which is why the page fills
 * in the defaults before it draws the form.
 */
interface ListingFormProps extends Required<CardSellDetailSetParam> {
  card: SellCardInfoById;
}

function ListingForm({ card, cardID, permission, canEditStock }: ListingFormProps) {
  // Keeps three forms of a price in step: `held` turns the stored one into the form's value,
  // `shown` into the input's text, and `sent` turns the form's value into that of the request.
  // Swapping one for another would mix them up.
  const pricing = pricingOf(permission);
  // Province, city and county in this order seed the shipping form and, joined by commas without
  // the empty parts, are the place shown above it. For example, an empty county leaves two parts
  // and one comma.
  const origin = [card.send_province, card.send_city, card.send_county];
  const form = useForm(
    {
      price: pricing.held(card.price),
      shipping: { isNeeded: card.is_need_logistics, isFree: card.is_free_package, place: origin },
    },
    { price: pricing.rule },
  );
  const stock = useStock(cardID, card.store_count);
  const pictures = useUploadedPictures(uploadStorePicture, {
    ids: card.image_ids,
    addressOf: ImageUrl.getStoreImage,
  });
  /** The `UserMarketStoreStatus` that the owner asks for. */
  const [target, setTarget] = useState<number>(noMove);
  // A state that is in none of the `from` lists gives `undefined`, and then no choice is drawn
  // beside the status.
  const move = moves.find(({ from }) => from.some((status) => status === card.card_sell_state));
  // Derived from the current card instead of stored, so a stale wish drops out. If `down` was
  // ticked for a card on the shelves and a reload then finds it down, the move on offer leads to
  // `onShelves`; `target` no longer matches and `noMove` is sent.
  const isMoving = move?.to === target;

  // Collects pictures first and stock second, and makes the request after both are there. The
  // price and shipping were read before the waits, so they are those of the moment of submitting.
  const send = async () => {
    const { price, shipping } = form.values;
    // The order of these ids matters: the first one is also sent as the cover, and with no
    // pictures the cover is an empty string.
    const image_id = await pictures.ids();
    const left = await stock.current();
    // Tests for `undefined` and not for a falsy value, because a stock of 0 is a valid amount that
    // has to be sent. `cancelled` ends the submission without a request.
    if (left === undefined) return cancelled;
    return new ServiceShopManager().callUpdateSellInfoById({
      store_id: cardID,
      stock: left,
      price: pricing.sent(price),
      sell_state: isMoving ? target : noMove,
      ...originOf(shipping.place),
      is_need_logistics: shipping.isNeeded,
      is_free_package: shipping.isFree,
      image_id,
      cover_image: image_id[0] ?? '',
    });
  };
  // On success the store manager's list is told to refresh and the screen goes back one step.
  const save = () =>
    submitOnce(send, {
      onSuccess: () => toast('修改成功'),
      failure: '修改失败',
      event: StoreEvents.MineStoreManager_Refresh,
      back: 1,
    });

  return (
    <FormPage form={form} action="确定" onSubmit={save}>
      <SellGoodsInfoView
        shopName={card.card_use_shop}
        cardName={card.card_name}
        timeBucket={validityOf(card.card_rule)}
        price={card.price}
        isPoints={pricing.isPoints}
        placeDelivery={origin.filter(Boolean).join(',')}
        is_need_logistics={card.is_need_logistics}
        product_description={card.product_description}
      />
      <CardRuleView cardRule={card.card_rule} />
      <Section>
        <StockRow title="库存量" canChange={canEditStock} {...stock.row} />
        <FormLine title="定价">
          <MoneyInput
            label="定价"
            placeholder={pricing.hint ?? '请输入定价'}
            value={pricing.shown(card.price)}
            onActualMoney={form.field('price').onChange}
          />
        </FormLine>
        <FormLine
          title="状态"
          right={
            move && (
              <RadioButtonGroup
                canBlank
                radioButtonTexts={[move.text]}
                currentChoiceIndex={isMoving ? 0 : -1}
                currentChoiceFun={(at) => setTarget(at === 0 ? move.to : noMove)}
                containerViewStyle={styles.move}
              />
            )
          }
        >
          <ZText style={styles.status}>{UserMarketStoreStatusText[card.card_sell_state]}</ZText>
        </FormLine>
      </Section>
      <Section>
        <ShippingRows {...form.field('shipping')} />
      </Section>
      <PictureBlock of={pictures} />
    </FormPage>
  );
}

const styles = StyleSheet.create({ status: { fontSize: 16 }, move: { height: 44 } });
