/*
 * Adds a card or coupon, or edits a stored one, depending on whether the route carries a card id.
 * With an id the record is loaded and its number opened first; without one the form starts from a
 * blank request. Both ways lead into the same form, where a change of shop, range or number goes
 * through the helpers of cardEntry, and saving turns the values into a request. After a success
 * the card lists are told and the form closes itself.
 */
import { useNavigation } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { CardBagType } from '@/core/enumerations';
import { toast } from '@/core/events';
import { Util } from '@/core/Util';
import { NavigationService } from '@/navigation/NavigationService';
import type { CardIdParam } from '@/navigation/params';
import type { ScreenProps } from '@/navigation/stack';
import { openCardNumber } from '@/service/envelope';
import type { ResponseRadiusPOIData } from '@/service/ServiceBaiduPOI';
import { RequestAddCard, ServiceCardBagManager } from '@/service/ServiceCardBagManager';
import { tellCardLists } from '@/widget/card/tellCardLists';
import { tell } from '@/widget/dialog/ask';
import { CheckBox } from '@/widget/form/CheckBox';
import { FormPage } from '@/widget/form/FormPage';
import { ChoiceRow, FormLine, FormRow } from '@/widget/form/FormRow';
import { RadioButtonGroup } from '@/widget/form/RadioButtonGroup';
import { SuggestionRow } from '@/widget/form/SuggestionRow';
import { submitOnce } from '@/widget/form/submitOnce';
import { TagChooser, type TagChooserHandle } from '@/widget/form/TagChooser';
import { useForm } from '@/widget/form/useForm';
import { useHeader } from '@/widget/page/useHeader';
import { LoadedPage } from '@/widget/record/LoadedPage';
import { useLoaded } from '@/widget/record/useLoaded';
import { Section } from '@/widget/row/Section';
import {
  type CardEntry,
  isSingleShop,
  kinds,
  ranges,
  requestOf,
  withNumber,
  withRange,
  withShop,
} from './cardEntry';
import { CardNumberRow, findKnownCards } from './cardRows';

const { CardBagType_Normal, CardBagType_Ticket, CardBagType_Other } = CardBagType;
/**
 * Limits typing only. The field allows the larger of this and the length it already holds: a
 * number of 12 characters gives 30, a scanned one of 34 gives 34.
 */
const longestTypedNumber = 30;

/** Puts a card or a coupon into the card bag, or changes one that the user has entered. */
export default function AddCard({ route }: ScreenProps<Partial<CardIdParam>>) {
  const { CardId = '', titleName, cardType = CardBagType_Normal } = route.params;
  useHeader({ title: titleName });
  if (CardId) return <StoredCard {...{ CardId, cardType }} />;
  // The order matters: the type from the route and the empty number replace the defaults of the
  // request.
  const start = { ...new RequestAddCard(), card_type: cardType, number: '' };
  return <CardForm {...{ CardId, cardType, start }} />;
}

/**
 * The title is used up by the header, so the form below never receives it.
 */
type Opening = Omit<CardIdParam, 'titleName'>;

function StoredCard(opening: Opening) {
  // An unsuccessful request yields undefined, so no form values are built from it.
  const stored = useLoaded(async () => {
    const request = { card_id: opening.CardId };
    const { success, data } = await new ServiceCardBagManager().callGetAddCardInfo(request);
    if (!success) return undefined;
    // Only undefined counts as unreadable. It then becomes an empty string, because the form reads
    // number.length while rendering and needs a string there.
    const number = openCardNumber(data);
    if (number === undefined) toast('卡号无法读取，请重新填写');
    return { ...data, number: number ?? '' };
  });
  // The form is built from the loaded record rather than filled in later, since the state for the
  // number of uses reads its start value only when the form mounts.
  return (
    <LoadedPage of={stored} scrolls={false} isGrey>
      {(start) => <CardForm {...opening} start={start} />}
    </LoadedPage>
  );
}

/**
 * Two types meet here: cardType comes from the opening and stays fixed, while card_type is a form
 * value that the radio buttons change.
 */
function CardForm({ CardId, cardType, start }: Opening & { start: CardEntry }) {
  // Taken from the fixed type, so no choice within the form can turn a card into a coupon or back.
  const isCoupon = cardType === CardBagType_Ticket;
  const navigation = useNavigation();
  const rangeChooser = useRef<TagChooserHandle>(null);
  // The text of the uses field is kept apart from the number in the form, so that the field can be
  // empty while the form holds 0.
  const [count, setCount] = useState(String(start.use_number));
  // A rule gives a message when it fails and a falsy value when it passes. For the shop either a
  // place id or a card model id is enough.
  const form = useForm(start, {
    poi_id: (id, { card_model_id }) => !id && !card_model_id && '请选择正确的店铺',
    number: (number) => Util.IsContainEmoji(number) && '请输入正确的卡号',
  });
  const { shop_name, card_name, card_type, number, is_shared } = form.values;

  const takeShop = (place: ResponseRadiusPOIData) => {
    const shop = withShop(place);
    form.set(shop);
    // The chooser gets its position from the start values, so a range that comes with a new shop
    // has to be pushed in through the ref. A coupon draws no chooser, hence the optional call.
    rangeChooser.current?.setCurrentPosition(ranges.positionOf(shop.use_range));
    // A place that is a single shop locks the range; choosing another kind of place opens it
    // again.
    rangeChooser.current?.setCanChoice(!isSingleShop(place));
  };

  // Sharing survives only on a normal card, the one kind that shows the checkbox. Otherwise a
  // shared card changed to another kind would stay shared with no box left to clear it. Changing
  // back does not restore the mark.
  const takeKind = (kind: number) =>
    form.set({ card_type: kind, is_shared: is_shared && kind === CardBagType_Normal });

  // Switching on needs a number; switching off is possible without one.
  const share = (isOn: boolean) =>
    isOn && !number ? toast('请输入卡号后再共享') : form.set({ is_shared: isOn });

  const save = () => {
    // Built once before sending, so the sharing check after the answer looks at what was sent and
    // not at fields edited in the meantime.
    const card = requestOf(form.values, isCoupon, !CardId);
    const service = new ServiceCardBagManager();
    const send = () =>
      CardId ? service.callUpdateCard({ card_id: CardId, ...card }) : service.callAddCard(card);
    return submitOnce(send, {
      onSuccess: tellCardLists,
      // However the notice is closed, the form closes too: it would add the card a second time.
      async next({ data }) {
        // The notice appears only if the card was sent as shared and the answer also asks for a
        // review.
        if (card.is_shared && data.pre_review) {
          await tell('系统将对共享会员卡信息进行审核，请确保准确无误！');
        }
        // The user may have left while the notice was open; going back without this check would
        // then close some other screen.
        if (navigation.isFocused()) NavigationService.goBackNum(1);
      },
    });
  };

  return (
    <FormPage form={form} titleWidth={92} action={'提\u2003交'} onSubmit={save}>
      <Section>
        <ChoiceRow
          title="店铺名称 : "
          placeholder="请输入店铺名称"
          value={shop_name}
          onPress={() => NavigationService.gotoShopSearch({ callBack: takeShop })}
        />
        {isCoupon ? null : (
          <>
            <FormLine>
              <TagChooser
                ref={rangeChooser}
                radioTagsTexts={ranges.texts}
                currentChoiceIndex={ranges.positionOf(start.use_range)}
                currentChoiceFun={(at) => form.set((held) => withRange(held, ranges.valueAt(at)))}
              />
            </FormLine>
            <FormLine>
              <RadioButtonGroup
                radioButtonTexts={kinds.texts}
                currentChoiceIndex={kinds.positionOf(start.card_type)}
                currentChoiceFun={(at) => takeKind(kinds.valueAt(at))}
              />
            </FormLine>
          </>
        )}
        {isCoupon || card_type === CardBagType_Other ? (
          <SuggestionRow
            title={'名\u2003\u2003称 : '}
            placeholder="请输入名称（不超过20字）"
            maxLength={20}
            limitText="不能超过20字哦"
            value={card_name}
            onChangeText={(name) => form.set({ card_name: name })}
            startText={shop_name}
            search={(name) => findKnownCards({ card_name: name, card_type: cardType })}
            textOf={(known) => known.card_name}
            onChoose={(known) => form.set({ card_name: known.card_name })}
          />
        ) : null}
        <CardNumberRow
          title="卡号 (选填) : "
          // A scanned number may be longer, and must stay whole.
          maxLength={Math.max(longestTypedNumber, number.length)}
          value={number}
          onChangeText={(text) => form.set((held) => withNumber(held, text))}
        />
        {isCoupon ? (
          <FormRow
            title="使用次数 : "
            isDigits
            maxLength={6}
            value={count}
            onChangeText={(digits) => {
              // Normalizes what was typed: "007" becomes "7" and "0" stays "0". An empty text
              // stays empty instead of turning into "0", so the field can be cleared.
              setCount(digits && String(Number(digits)));
              form.set({ use_number: Number(digits) });
            }}
          />
        ) : null}
        {!isCoupon && card_type === CardBagType_Normal ? (
          <FormLine title={'共\u2003\u2003享 : '}>
            <CheckBox label="共享" isChoice={is_shared} onValueChange={share} style={styles.box} />
          </FormLine>
        ) : null}
      </Section>
    </FormPage>
  );
}

const styles = StyleSheet.create({ box: { alignSelf: 'flex-end', marginRight: 2 } });
