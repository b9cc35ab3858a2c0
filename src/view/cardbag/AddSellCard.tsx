/*
 * Offers a card or coupon for sale in the user's store. The account type from the route picks the
 * pricing and the market; the form state holds the entries, while pictures and the two type tags
 * keep their own state beside it. On saving, the request first waits for the ids of the uploaded
 * pictures, then goes out with sealed card numbers. A success refreshes the store through an event
 * and goes back one page.
 */
import { useState } from 'react';
import { AccountType, CardBagType, marketOf } from '@/core/enumerations';
import { StoreEvents, toast } from '@/core/events';
import { NavigationService } from '@/navigation/NavigationService';
import type { AddSellCardParam } from '@/navigation/params';
import type { ScreenProps } from '@/navigation/stack';
import { sealCardNumbers } from '@/service/envelope';
import { ServiceShopManager } from '@/service/ServiceShopManager';
import { findPlaces } from '@/service/session/findPlaces';
import {
  originOf,
  PictureBlock,
  pricingOf,
  StockRow,
  uploadStorePicture,
} from '@/widget/card/sellTerms';
import { FormPage } from '@/widget/form/FormPage';
import { FormLine } from '@/widget/form/FormRow';
import { type Shipping, ShippingRows } from '@/widget/form/ShippingRows';
import { SuggestionRow } from '@/widget/form/SuggestionRow';
import { submitOnce } from '@/widget/form/submitOnce';
import { TagChooser } from '@/widget/form/TagChooser';
import { useForm } from '@/widget/form/useForm';
import { useUploadedPictures } from '@/widget/form/useUploadedPictures';
import { MoneyInput } from '@/widget/money/MoneyInput';
import { HeaderButton } from '@/widget/page/HeaderButton';
import { useHeader } from '@/widget/page/useHeader';
import { Section } from '@/widget/row/Section';
import { CardNumberRow, findKnownCards } from './cardRows';

const { CardBagType_Normal, CardBagType_Money, CardBagType_Ticket } = CardBagType;
/**
 * The position must match the category tags: 0 is "普通卡" and 1 is "储蓄卡".
 */
const categories = [CardBagType_Normal, CardBagType_Money];

/**
 * The pictures entry stays undefined; it exists so that the rule for pictures has a field to
 * belong to. placeId and modelId hold the ids of chosen suggestions and are empty until one is
 * chosen.
 */
const emptyForm = {
  pictures: undefined,
  shop: '',
  placeId: '',
  name: '',
  modelId: '',
  kind: CardBagType_Normal as number,
  numbers: [] as string[],
  stock: 0,
  price: 0,
  shipping: { isNeeded: false, isFree: true, place: [] } as Shipping,
};

/** Puts a card or a coupon into the user's store. */
export default function AddSellCard({ route }: ScreenProps<Partial<AddSellCardParam>>) {
  const { permission = AccountType.AccountType_User } = route.params;
  useHeader({
    title: '添加',
    right: (
      <HeaderButton
        text="卡券包"
        onPress={() => NavigationService.gotoCardSellFromCardBag({ permission })}
      />
    ),
  });

  // One source for the price rule, the title and hint of the field, and the amount that is sent,
  // so these agree for the account type.
  const pricing = pricingOf(permission);
  const pictures = useUploadedPictures(uploadStorePicture);
  const [isCoupon, setIsCoupon] = useState(false);
  const [category, setCategory] = useState(0);
  // Typing in the shop or name field clears the id that belonged to the old text, so text and id
  // never disagree. A shop must then be chosen from the suggestions, as its rule asks for the id.
  // A name may be new, as its rule asks only for text that is not blank.
  const form = useForm(emptyForm, {
    pictures: () => pictures.count() === 0 && '请至少选择一张图片',
    placeId: (id) => !id && '请选择正确的店铺名称',
    name: (name) => !name.trim() && '请选择正确的卡片名称',
    price: pricing.rule,
  });
  const { shop, placeId, name, modelId, kind, numbers, stock, price, shipping } = form.values;

  // The tags and the kind in the form must change together. Switching to coupons keeps the
  // category: from "储蓄卡", at position 1, the kind becomes Ticket, and switching back gives Money
  // again rather than the first category.
  const chooseKind = (asCoupon: boolean, at: number) => {
    setIsCoupon(asCoupon);
    setCategory(at);
    form.set({ kind: asCoupon ? CardBagType_Ticket : categories[at] });
  };

  // The added blank stands for the empty last row, so typing there appends: with A and B held, C
  // in row 2 gives A, B, C. Emptying row 0 instead drops it, and B and C move up. The list
  // therefore never holds an empty number, and its length is the count of real ones.
  const setNumber = (at: number, number: string) =>
    form.set((held) => ({
      numbers: [...held.numbers, ''].map((old, row) => (row === at ? number : old)).filter(Boolean),
    }));

  // Entered numbers decide the stock: three numbers give 3, whatever was typed earlier into the
  // stock row, which shows only while there are none. The origin is passed as an empty list unless
  // shipping is needed, so a place chosen before shipping was switched off is not sent.
  const send = async () => {
    // The ids are needed in the request, so it cannot be built before this resolves. The first of
    // them is also sent alone as the main image.
    const images = await pictures.ids();
    return new ServiceShopManager().callAddCardToWarehouse({
      card_model_id: modelId,
      poi_id: placeId,
      card_name: name,
      card_type: kind,
      ...sealCardNumbers(numbers),
      card_price: pricing.sent(price),
      card_stock: numbers.length || stock,
      ...originOf(shipping.isNeeded ? shipping.place : []),
      is_need_logistics: shipping.isNeeded,
      image: images[0],
      images,
      is_free_package: shipping.isFree,
      user_market_store_type: marketOf(permission),
    });
  };
  const save = () =>
    submitOnce(send, {
      onSuccess: () => toast('添加成功'),
      failure: '添加失败',
      event: StoreEvents.MineStoreManager_Refresh,
      payload: {},
      back: 1,
    });

  // There is one number row more than there are numbers, so filling the last row makes a new blank
  // one appear, and the first number hides the stock row.
  return (
    <FormPage form={form} titleWidth={96} action={'确\u2003定'} onSubmit={save}>
      <Section>
        <SuggestionRow
          title="店铺名称 ："
          placeholder="请输入店铺名称"
          value={shop}
          onChangeText={(text) => form.set({ shop: text, placeId: '' })}
          search={findPlaces}
          textOf={(place) => place.name}
          onChoose={(place) => form.set({ shop: place.name, placeId: place.uid })}
        />
        <SuggestionRow
          title="名 称 ："
          placeholder="请输入卡名称(不超过30字)"
          maxLength={30}
          limitText="不能超过30字"
          value={name}
          onChangeText={(text) => form.set({ name: text, modelId: '' })}
          startText={shop}
          search={(card_name) => findKnownCards({ card_name })}
          textOf={(known) => known.card_name}
          onChoose={(known) =>
            form.set({ name: known.card_name, kind: known.card_type, modelId: known.id })
          }
        />
        <FormLine title="类型 ：">
          <TagChooser
            isAtStart
            radioTagsTexts={['卡类', '券类']}
            currentChoiceFun={(at) => chooseKind(at === 1, category)}
          />
        </FormLine>
        {isCoupon ? null : (
          <FormLine title="类别 ：">
            <TagChooser
              isAtStart
              radioTagsTexts={['普通卡', '储蓄卡']}
              currentChoiceIndex={category}
              currentChoiceFun={(at) => chooseKind(false, at)}
            />
          </FormLine>
        )}
      </Section>
      <Section>
        {[...numbers, ''].map((number, at) => (
          <CardNumberRow
            // biome-ignore lint/suspicious/noArrayIndexKey: a row keeps the focus while its number changes
            key={at}
            title="卡号(选填) ："
            value={number}
            onChangeText={(text) => setNumber(at, text)}
          />
        ))}
        {numbers.length === 0 ? <StockRow title="库 存" {...form.field('stock')} /> : null}
        <FormLine title={`${pricing.title}:`}>
          <MoneyInput
            label={pricing.title}
            placeholder={pricing.hint ?? '售价'}
            onActualMoney={form.field('price').onChange}
          />
        </FormLine>
      </Section>
      <Section>
        <ShippingRows {...form.field('shipping')} />
      </Section>
      <PictureBlock of={pictures} />
    </FormPage>
  );
}
