/*
 * Collects the details of a member card or coupon: shop, content with its unit, expiry, kind,
 * number and usage rules. Most of it lives in one form state; the chosen unit and the card
 * pictures are kept in component state beside it and are not part of the submission. Confirming
 * calls no service: the submission succeeds at once and hands the event and the number of pages to
 * go back, both from the route, to submitOnce. Before that the form's rules apply, and the shop
 * rule needs an id that only a chosen suggestion can set.
 */
import { useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { ImageRoots } from '@/core/config';
import { CardCouponType } from '@/core/enumerations';
import { toast } from '@/core/events';
import { Util } from '@/core/Util';
import type { AddCardCouponV1Param } from '@/navigation/params';
import type { ScreenProps } from '@/navigation/stack';
import { showImagePicker } from '@/platform/ImagePicker';
import { AddCardInfo, CardNumberInputWay, MemberCardType } from '@/service/records/AddCardInfo';
import type { ResponseRadiusPOIData } from '@/service/ServiceBaiduPOI';
import { Chip } from '@/widget/form/Chip';
import { DateChooser } from '@/widget/form/DateChooser';
import { DropDown } from '@/widget/form/DropDown';
import { Fold } from '@/widget/form/Fold';
import { FormPage } from '@/widget/form/FormPage';
import { FormLine, FormRow } from '@/widget/form/FormRow';
import { SuggestionRow } from '@/widget/form/SuggestionRow';
import { submitOnce } from '@/widget/form/submitOnce';
import { useForm } from '@/widget/form/useForm';
import { ImageButton } from '@/widget/ImageButton';
import { useHeader } from '@/widget/page/useHeader';
import { Section } from '@/widget/row/Section';
import { TextStyles } from '@/widget/theme';
import { ZText } from '@/widget/ZText';
import { CardNumberRow } from './cardRows';
import { contentUnits, crossedLimit } from './contentLimits';

const { MemberCard_Type_Electronic: electronic, MemberCard_Type_Entity: physical } = MemberCardType;
/**
 * Marks a card without an expiry. The form compares it as an exact string to show "永久有效", so the
 * start value and the comparison must use this same constant. Once a date is chosen, nothing in
 * the form sets it again.
 */
const forever = '9999-01-07 00:00:00';

/**
 * Field name, label and placeholder of each rule row, in display order. The literal types from "as
 * const" let the names serve as keys of the form.
 */
const ruleFields = [
  ['owner_name', '姓名\u2003\u2003:', '请输入姓名'],
  ['owner_phone', '电话\u2003\u2003:', '请输入电话号'],
  ['identity_restriction', '身份限制:', '例如：学生/教师'],
  ['amount_limitation', '金额限制:', '例如：满500使用'],
  ['special_shop', '特定店铺:', '例如：云杉超市'],
  ['special_time', '特殊时间:', '例如：周末可用'],
] as const;

/** No service stores this form, so it must find no shop: with one it would say "添加成功". */
const noShops = async (): Promise<ResponseRadiusPOIData[]> => [];

/** The form of the older card bag. */
export default function AddCardCouponV1({ route }: ScreenProps<Partial<AddCardCouponV1Param>>) {
  const { cardCouponType = 0, title, backNum, linster } = route.params;
  useHeader({ title });
  // An index into contentUnits, not the unit itself.
  const [unitAt, setUnitAt] = useState(0);
  // The entries after the spread replace the defaults of AddCardInfo. The content is held as text,
  // because the field edits it directly.
  const form = useForm(
    {
      ...new AddCardInfo(),
      card_coupon_type: cardCouponType,
      useful_time: forever,
      card_content: '1',
    },
    {
      poi_id: (id) => !id && '请选择正确的店铺',
      // Only an electronic card needs a number. Choosing the physical kind hides the number field
      // and empties it, so no unseen number stays behind in the form.
      card_number: (number, { card_type }) =>
        card_type === electronic && !number && '请输入正确的卡号',
    },
  );
  const { shop_name, card_content, useful_time, card_type, card_number, usage_mode } = form.values;
  // Checks against the unit chosen at the moment of the call. No result means that the text may
  // stay as it is; otherwise the result carries a message for typing and a limit for leaving the
  // field.
  const limitOf = (text: string) => crossedLimit(text, contentUnits[unitAt] ?? '元');
  // One value and one handler for both number inputs, of which at most one is drawn, so either
  // edits the same card_number.
  const number = { value: card_number, onChangeText: form.field('card_number').onChange };

  // The stand-alone success lets submitOnce run its usual ending, with toast, event and going
  // back, although there is no request to wait for.
  const addMemberCard = () =>
    submitOnce(async () => ({ success: true }), {
      toast: '添加成功',
      event: linster,
      payload: {},
      back: backNum,
    });

  // In the first section a physical card gets no number input. For other kinds usage_mode decides
  // between the card number row, for scanning, and a plain account row; no control on this page
  // changes that mode.
  return (
    <FormPage form={form} titleWidth={88} action="确定" onSubmit={addMemberCard}>
      <Section>
        <SuggestionRow
          title={'店铺名称\u2003:'}
          placeholder="请输入店铺名称"
          value={shop_name}
          search={noShops}
          textOf={({ name }) => name}
          onChoose={({ name, uid }) => form.set({ shop_name: name, poi_id: uid })}
        />
        <FormRow
          title={
            cardCouponType === CardCouponType.CardCouponType_MemberCard
              ? '会员卡内容:'
              : '优惠券内容'
          }
          inputMode="decimal"
          value={card_content}
          onChangeText={(text) => {
            // Typing past a limit only warns and keeps the text, so that it can still be
            // corrected. Leaving the field replaces it: if crossedLimit reports a limit of 10 for
            // "12", the field holds "12" until the blur and "10" after it.
            form.set({ card_content: text });
            toast(limitOf(text)?.message);
          }}
          onBlur={() =>
            form.set({ card_content: String(limitOf(card_content)?.limit ?? card_content) })
          }
          right={
            <View style={styles.unit}>
              <DropDown label="单位" options={contentUnits} value={unitAt} onChange={setUnitAt} />
            </View>
          }
        />
        <FormLine
          title="有限期至:"
          right={
            <DateChooser
              date={new Date()}
              onDateChange={(date) =>
                form.set({ useful_time: Util.getFormatDateStr(date.getTime()) })
              }
            />
          }
        >
          <ZText style={styles.value}>{useful_time === forever ? '永久有效' : useful_time}</ZText>
        </FormLine>
        <FormLine title="属性:">
          <View role="radiogroup" style={styles.wrapping}>
            <Chip
              kind="radio"
              text="电子卡"
              isChosen={card_type === electronic}
              onPress={() => form.set({ card_type: electronic })}
            />
            <Chip
              kind="radio"
              text="实体卡"
              isChosen={card_type === physical}
              onPress={() => form.set({ card_type: physical, card_number: '' })}
            />
          </View>
        </FormLine>
        {card_type === physical ? null : usage_mode === CardNumberInputWay.scanQRcode ? (
          <CardNumberRow title="卡号:" placeholder="请输入卡号" {...number} />
        ) : (
          <FormRow title="账号输入" placeholder="手机号或者其他认证账号" {...number} />
        )}
      </Section>
      <Fold
        title="添加使用规则"
        arrow={`${ImageRoots.HOME_ICON}next.png`}
        openArrow={`${ImageRoots.HOME_ICON}moreGray.png`}
        keepsRows
      >
        <CardSides />
        {ruleFields.map(([name, label, placeholder]) => (
          <FormRow key={name} title={label} placeholder={placeholder} {...form.text(name)} />
        ))}
      </Fold>
    </FormPage>
  );
}

/** Pictures of the card, the newest first. They stay on the phone. */
function CardSides() {
  // The key is the number of pictures held before the new one. With two held the third gets 2, and
  // the list reads 2, 1, 0. Keys stay unique and keep to their pictures only because none is ever
  // removed; a way to delete one would need another source of keys.
  const [sides, setSides] = useState<{ key: number; uri: string }[]>([]);
  // The picker answers later, so the update works on the list as it is then and not as it was when
  // the button was pressed.
  const add = () =>
    showImagePicker(({ data }) =>
      setSides((held) => [{ key: held.length, uri: Util.ImageBase64Data(data) }, ...held]),
    );
  return (
    <View style={styles.sides}>
      <View style={styles.wrapping}>
        {sides.map(({ key, uri }) => (
          <Image key={key} source={{ uri }} accessibilityLabel="卡片照片" style={styles.side} />
        ))}
        <ImageButton
          source={{ uri: `${ImageRoots.MINE_ICON}addMore.png` }}
          label="添加图片"
          style={styles.side}
          onPress={add}
        />
      </View>
      <ZText style={TextStyles.note}>请添加会员卡的正反面</ZText>
    </View>
  );
}

const styles = StyleSheet.create({
  unit: { width: 64 },
  value: { fontSize: 16 },
  wrapping: { flexDirection: 'row', flexWrap: 'wrap', gap: 10 },
  sides: { padding: 15, rowGap: 10 },
  side: { width: 80, height: 80, borderRadius: 5 },
});
