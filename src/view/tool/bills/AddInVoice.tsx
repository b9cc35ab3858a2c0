/*
 * Edits one bill: shop name and amount are held here, pictures and goods in `useBill`, which the
 * two child sections share. Typing a shop name searches for places around the user, and a choice
 * from the floating list replaces the typed name. Submitting checks the required parts, lets
 * `useBill` send the bill and then emits `RefreshData` for whoever listens. The presence of `data`
 * in the route decides between changing and adding.
 */
import { Fragment, useEffect, useRef, useState } from 'react';
import { Pressable, ScrollView, StyleSheet } from 'react-native';

import { AppEvents, toast } from '@/core/events';
import { shortYuan } from '@/core/money';
import type { InvoiceParam } from '@/navigation/params/tool';
import type { ScreenProps } from '@/navigation/stack';
import { StateService } from '@/platform/StateService';
import { RequestRadiusPOI, ServiceBaiduPOI } from '@/service/ServiceBaiduPOI';
import { FormPage } from '@/widget/form/FormPage';
import { FormLine, FormRow } from '@/widget/form/FormRow';
import { useSuggestions } from '@/widget/form/SuggestionRow';
import { MoneyInput } from '@/widget/money/MoneyInput';
import { useHeader } from '@/widget/page/useHeader';
import { Section } from '@/widget/row/Section';
import { Colors, TextStyles } from '@/widget/theme';
import { ZSplitLine } from '@/widget/ZSplitLine';
import { ZText } from '@/widget/ZText';
import { BillGoods } from './BillGoods';
import { BillPictures } from './BillPictures';
import { RefreshData } from './events';
import { useBill } from './useBill';

/** Where the user is, in the words of a search for places. */
async function getMyLocaitonInfo(): Promise<Partial<RequestRadiusPOI>> {
  // Three outcomes: without an initialised location the answer is an empty object and nothing is
  // said; with one but no address the user gets a toast and the answer is empty too; only with
  // both are the fields filled.
  const { hasInit, location, detailAddress: place } = await StateService.getLocationData();
  if (hasInit && !place) toast('获取位置信息失败，请稍后重试！');
  if (!hasInit || !place) return {};
  const { province, city, street, description, address, country } = place;
  // Fields whose names agree are copied as they are; the snake_case ones are renamed below to what
  // the search request expects.
  return {
    ...{ province, city, street, description, address, country },
    latitude: location.latitude,
    longitude: location.longitude,
    cityCode: place.city_code,
    streetNumber: place.street_number,
    businessCircle: place.business_circle,
    countryCode: place.country_code,
    adCode: place.ad_code,
  };
}

function usePlaceSuggestions() {
  // A ref, not state: the location arriving changes no pixel, so it needs no render. Searches made
  // before it arrives go out with the request's initial values.
  const requestPOI = useRef(new RequestRadiusPOI());
  // Asks for the location once, on mount. An empty answer assigns nothing and leaves the request
  // as it was.
  useEffect(() => {
    void getMyLocaitonInfo().then((here) => Object.assign(requestPOI.current, here));
  }, []);
  // The request is spread at the time of each search, so a location that came late counts from the
  // next search on. `query` stands last and therefore wins over a field of that name in the
  // request.
  return useSuggestions(async (query) => {
    const reply = await new ServiceBaiduPOI().callGetPOISurrounding({
      ...requestPOI.current,
      query,
    });
    // A failed search gives undefined, which keeps it distinct from a search that found nothing.
    return reply.success ? reply.data : undefined;
  });
}

/** Records a bill, or changes the one that it is given. */
export default function AddInVoice({ route }: ScreenProps<Partial<InvoiceParam>>) {
  const { data = null } = route.params;
  const bill = useBill(data);
  const places = usePlaceSuggestions();
  const [shopName, setShopName] = useState(data?.shop_name ?? '');
  // Starts from the bill's own price, so a bill opened for changing passes the check even if its
  // amount is never touched. The input is given the text of the original price; what the user
  // enters comes back through `setMoney`.
  const [money, setMoney] = useState(data?.pay_price ?? 0);
  useHeader({ title: data ? '修改账单' : '添加账单' });

  function onChangeShopName(text: string) {
    setShopName(text);
    void places.suggest(text);
  }

  // Sets the name directly instead of through `onChangeShopName`, which would start a new search
  // and could bring the list back right after it is cleared.
  function onPOIChoice(name: string) {
    setShopName(name);
    places.clear();
  }

  async function checkToSubmit() {
    // A blank name, an amount of 0 or a missing picture stops the submission with one common
    // toast. Goods are not checked, as they are optional.
    if (!shopName.trim() || !money || bill.pictures.length === 0) return toast('请完善信息填写');
    // The event goes out only after `bindInvoice` has answered with something truthy, so a failed
    // submission makes no list load anew.
    if (await bill.bindInvoice(shopName, money)) AppEvents.emit(RefreshData);
  }

  return (
    <FormPage action={data ? '修改' : '上传'} onSubmit={checkToSubmit}>
      <Section>
        <FormRow
          title={'店铺名称:\u2003'}
          placeholder="最多输入20字"
          maxLength={20}
          limitText="不能超过20个字"
          autoComplete="off"
          value={shopName}
          onChangeText={onChangeShopName}
          onSubmitEditing={places.clear}
        />
        <FormLine title={'消费金额:\u2003¥\u2002'}>
          <MoneyInput
            label="消费金额"
            placeholder="请输入价格"
            value={data ? shortYuan(data.pay_price) : ''}
            onFocus={places.clear}
            onActualMoney={setMoney}
          />
        </FormLine>
      </Section>
      <BillPictures bill={bill} />
      <BillGoods bill={bill} />
      {places.items.length > 0 ? (
        <ScrollView nestedScrollEnabled keyboardShouldPersistTaps="handled" style={styles.places}>
          {places.items.map(({ name }, at) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: two branches of a shop have one name
            <Fragment key={at}>
              {at > 0 ? <ZSplitLine /> : null}
              <Pressable role="button" style={styles.place} onPress={() => onPOIChoice(name)}>
                <ZText numberOfLines={1} style={TextStyles.body}>
                  {name}
                </ZText>
              </Pressable>
            </Fragment>
          ))}
        </ScrollView>
      ) : null}
    </FormPage>
  );
}

/**
 * `places` is taken out of the layout and laid over the form, so suggestions coming and going do
 * not shift the fields beneath. Its height is capped at 220, which is five rows of 44; more are
 * reached by scrolling.
 */
const styles = StyleSheet.create({
  // It leaves the start of the amount's field free, where a tap closes it.
  places: {
    position: 'absolute',
    zIndex: 1,
    top: 60,
    right: 15,
    width: '54%',
    maxHeight: 220,
    borderRadius: 6,
    backgroundColor: Colors.surface,
    boxShadow: '0 2px 10px rgba(0, 0, 0, 0.2)',
  },
  place: { height: 44, paddingHorizontal: 12, justifyContent: 'center' },
});
