/*
 * Adds goods to a store or edits goods already there, with one form for both. An empty `storeId`
 * means adding: the form then starts from a blank record instead of a loaded one, and `send` calls
 * the add service instead of the update. Price, goods and shipping live in the form, while
 * pictures and stock are held by their own hooks and join the other fields only in `send`.
 */
import { AccountType } from '@/core/enumerations';
import { StoreEvents, toast } from '@/core/events';
import { NavigationService } from '@/navigation/NavigationService';
import type { StorePermissionParam } from '@/navigation/params';
import type { ScreenProps } from '@/navigation/stack';
import { ImageUrl } from '@/service/ImageUrl';
import { SellCardInfoById, ServiceShopManager } from '@/service/ServiceShopManager';
import {
  originOf,
  PictureBlock,
  pricingOf,
  StockRow,
  uploadStorePicture,
  useStock,
} from '@/widget/card/sellTerms';
import { FormPage } from '@/widget/form/FormPage';
import { ChoiceRow, FormLine } from '@/widget/form/FormRow';
import { ShippingRows } from '@/widget/form/ShippingRows';
import { cancelled, submitOnce } from '@/widget/form/submitOnce';
import { useForm } from '@/widget/form/useForm';
import { useUploadedPictures } from '@/widget/form/useUploadedPictures';
import { MoneyInput } from '@/widget/money/MoneyInput';
import { useHeader } from '@/widget/page/useHeader';
import { LoadedPage } from '@/widget/record/LoadedPage';
import { useLoaded } from '@/widget/record/useLoaded';
import { Section } from '@/widget/row/Section';

/** Adds goods from the catalogue to the store, or changes some that it has. */
export default function AddCommonGoods({ route }: ScreenProps<Partial<StorePermissionParam>>) {
  const { storeId = '', permission = AccountType.AccountType_User } = route.params;
  useHeader({ title: '添加普通商品' });
  // The blank record has the same shape as a loaded reply, so `GoodsForm` needs no separate case
  // for new goods. Shipping is switched on for it, which makes a place of dispatch required from
  // the start.
  const goods = useLoaded(async () =>
    storeId
      ? new ServiceShopManager().callGetSellCardInfoById({ store_id: storeId })
      : { success: true, data: { ...new SellCardInfoById(), is_need_logistics: true } },
  );
  return (
    <LoadedPage of={goods} scrolls={false} isGrey>
      {(held) => <GoodsForm {...{ held, storeId, permission }} />}
    </LoadedPage>
  );
}

function GoodsForm({
  held,
  storeId,
  permission,
}: StorePermissionParam & { held: SellCardInfoById }) {
  const pricing = pricingOf(permission);
  const pictures = useUploadedPictures(uploadStorePicture, {
    ids: held.image_ids,
    addressOf: ImageUrl.getStoreImage,
  });
  // `pictures` holds no value here. The key exists so that a rule can stand under it, and that
  // rule asks the picture hook for its count. `goods.id` starts empty even when editing, since
  // only a pick from the catalogue supplies one.
  const form = useForm(
    {
      price: pricing.held(held.price),
      goods: { id: '', goods_name: held.goods_name },
      pictures: undefined,
      shipping: {
        isNeeded: held.is_need_logistics,
        isFree: held.is_free_package,
        place: [held.send_province, held.send_city, held.send_county],
      },
    },
    {
      price: pricing.rule,
      // A rule gives `false` when the value will do and the message when it will not.
      goods: ({ goods_name }) => !goods_name && '请选择正确的商品',
      pictures: () => pictures.count() === 0 && '请至少选择一张图片',
      // Only the first part of the place, the province, is tested, and only while shipping is
      // needed.
      shipping: ({ isNeeded, place }) => isNeeded && !place[0] && '实物商品请选择发货地址',
    },
  );
  const { goods, price, shipping } = form.values;
  const stock = useStock(storeId, held.store_count);

  const send = async () => {
    const image_ids = await pictures.ids();
    const store_count = await stock.current();
    // No stock figure ends the sending here, before either service is called; `cancelled` tells
    // `submitOnce` so.
    if (store_count === undefined) return cancelled;
    const fields = {
      store_count,
      good_price: pricing.sent(price),
      ...originOf(shipping.place),
      image_id: image_ids[0],
      image_ids,
      is_need_logistics: shipping.isNeeded,
      is_free_package: shipping.isFree,
    };
    const service = new ServiceShopManager();
    if (!storeId) return service.callAddCommonGoods({ good_model_id: goods.id, ...fields });
    // An unchanged name means there may be no catalogue id to send, so the name itself goes. Goods
    // held as "tea" and left alone send `name: "tea"`; picking "rice" with id "7" sends
    // `good_model_id: "7"` instead.
    const isSame = goods.goods_name === held.goods_name;
    const naming = isSame ? { name: held.goods_name } : { good_model_id: goods.id };
    return service.callUpdateCommonGoods({ store_id: storeId, ...naming, ...fields });
  };
  const submit = () =>
    submitOnce(send, {
      onSuccess: () => toast(storeId ? '更新成功' : '添加成功'),
      failure: storeId ? undefined : '添加失败',
      event: StoreEvents.MineStoreManager_Refresh,
      payload: {},
      back: 1,
    });

  return (
    <FormPage form={form} action="提交" onSubmit={submit}>
      <Section>
        <ChoiceRow
          title="店铺名称 : "
          placeholder="请输入店铺名称"
          value={goods.goods_name}
          onPress={() =>
            NavigationService.gotoCommonGoodsNameList({ callBack: form.field('goods').onChange })
          }
        />
        <StockRow title="库 存:" {...stock.row} />
        <FormLine title={pricing.title}>
          <MoneyInput
            label={pricing.title}
            placeholder={pricing.hint ?? '请输入定价'}
            value={storeId ? pricing.shown(held.price) : ''}
            onActualMoney={form.field('price').onChange}
          />
        </FormLine>
      </Section>
      <Section>
        <ShippingRows notCanClose {...form.field('shipping')} />
      </Section>
      <PictureBlock of={pictures} />
    </FormPage>
  );
}
