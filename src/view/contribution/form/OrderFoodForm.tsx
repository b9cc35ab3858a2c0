/*
 * Asks for the name, address and comforts of a shop while a hidden web page loads the address in
 * the code. The script in that page posts its markup back, and `handleMessage` stores it as
 * `source_html`. Picking a suggestion sets name, `poi_id` and address together; typing a name
 * drops the id, and emptying it clears the address too.
 */
import { findPlaces } from '@/service/session/findPlaces';
import { FormLine, FormRow } from '@/widget/form/FormRow';
import { RadioButtonGroup } from '@/widget/form/RadioButtonGroup';
import { SuggestionRow } from '@/widget/form/SuggestionRow';
import { WebPage } from '@/widget/page/WebPage';
import { WebViewPostShim } from '@/widget/page/WebViewPostShim';
import { Section } from '@/widget/row/Section';
import { type FormProps, longestInput } from './rows';

/**
 * The order matters: index 0 is read and written as true, index 1 as false.
 */
const orderFoodRadio = ['是', '否'];
/**
 * Pairs of a caption and the form value it sets; `as const` keeps the names as literal types, so
 * they can index `form.values`.
 */
const comforts = [
  ['WiFi', 'has_wifi'],
  ['洗手间', 'has_bath_room'],
  ['手机点单', 'has_phone_order'],
] as const;

/**
 * `innerHTML` leaves out the html element itself, which is why `handleMessage` wraps the markup in
 * one again.
 */
const capture = `${WebViewPostShim.postFunction}
sendData(JSON.stringify(document.documentElement.innerHTML));`;

/**
 * A search that yields null or undefined counts as one without suggestions.
 */
const _getShopPoi = async (query: string) => (await findPlaces(query)) ?? [];

/** The shop behind the code on a table. The page that the code leads to is sent along. */
export function OrderFoodForm({ code, form }: FormProps) {
  const handleMessage = (message: string) => {
    try {
      // Only a JSON string is stored. Other JSON values are passed over, and a message that does
      // not parse ends in the catch.
      const html: unknown = JSON.parse(message);
      if (typeof html === 'string') form.set({ source_html: `<html>\n${html}\n</html>` });
    } catch {
      // The page is anybody's, and may post what it likes.
    }
  };

  /** Another name is another shop than the one that was picked. */
  const _onShopNameChange = (shop_name: string) =>
    form.set({ shop_name, poi_id: '', ...(!shop_name && { shop_address: '' }) });

  return (
    <>
      <WebPage hidden address={code} title="点餐页面" script={capture} onMessage={handleMessage} />
      <Section>
        <SuggestionRow
          title="店铺名称："
          placeholder="请输入店铺名称"
          maxLength={longestInput}
          value={form.values.shop_name}
          onChangeText={_onShopNameChange}
          search={_getShopPoi}
          textOf={({ name }) => name}
          detailOf={({ address }) => address}
          onChoose={({ name, uid, address }) =>
            form.set({ shop_name: name, poi_id: uid, shop_address: address })
          }
        />
        <FormRow
          title="店铺地址："
          placeholder="请输入店铺地址"
          maxLength={longestInput}
          {...form.text('shop_address')}
        />
      </Section>
      <Section>
        {comforts.map(([title, name]) => (
          <FormLine key={name} title={title}>
            <RadioButtonGroup
              radioButtonTexts={orderFoodRadio}
              currentChoiceIndex={form.values[name] ? 0 : 1}
              currentChoiceFun={(index) => form.field(name).onChange(index === 0)}
            />
          </FormLine>
        ))}
      </Section>
    </>
  );
}
