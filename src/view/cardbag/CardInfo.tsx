/*
 * Loads a card by the id in the route and draws its number as codes, its rules, and rows for
 * sharing and selling where the card allows them. The loaded record in `detail` is what the rows
 * read: a successful change of sharing patches it in place, while rules are edited on another
 * screen and come back through the refresh event. The selling row asks the server about the user's
 * shop at the moment of the tap, and navigates if this screen is still focused when the answer
 * arrives.
 */
import { useNavigation } from '@react-navigation/native';
import { Image, StyleSheet, useWindowDimensions, View } from 'react-native';
import { DevelopmentReturn, ImageRoots } from '@/core/config';
import { CardBagType, Certified_Status } from '@/core/enumerations';
import { StoreEvents, withLoading } from '@/core/events';
import { Util } from '@/core/Util';
import { NavigationService } from '@/navigation/NavigationService';
import type { CardInfoParam } from '@/navigation/params';
import type { ScreenProps } from '@/navigation/stack';
import { openCardNumber } from '@/service/envelope';
import { type CardDetailInfo, ServiceCardBagManager } from '@/service/ServiceCardBagManager';
import { ServiceMine } from '@/service/ServiceMine';
import { ServicePersonalInfo } from '@/service/ServicePersonalInfo';
import { CardRuleView } from '@/widget/card/CardRuleView';
import { ruleTexts } from '@/widget/card/ruleTexts';
import { tellCardLists } from '@/widget/card/tellCardLists';
import { CheckBox } from '@/widget/form/CheckBox';
import { submitOnce } from '@/widget/form/submitOnce';
import { useHeader } from '@/widget/page/useHeader';
import { certificationGate } from '@/widget/people/certificationGate';
import { Barcode } from '@/widget/picture/Barcode';
import { QRCode } from '@/widget/picture/QRCode';
import { LoadedPage } from '@/widget/record/LoadedPage';
import { useLoaded } from '@/widget/record/useLoaded';
import { ArrowRow } from '@/widget/row/ArrowRow';
import { Row } from '@/widget/row/Row';
import { Section } from '@/widget/row/Section';
import { SelectableText } from '@/widget/SelectableText';
import { Tag } from '@/widget/Tag';
import { Colors, TextStyles } from '@/widget/theme';
import { useSingleTap } from '@/widget/useSingleTap';
import { ZText } from '@/widget/ZText';

/** One card of the card bag: its number to show at the shop, its rules, and whether it is shared. */
export default function CardInfo({ route }: ScreenProps<Partial<CardInfoParam>>) {
  const { CardId = '', CardName } = route.params;
  useHeader({ title: CardName });
  // The rule editor raises `REFRESH_CardInfo` when it was opened with `PageInto: 'CardInfo'`, so
  // the event named here and the one in its table of owners must stay the same.
  const detail = useLoaded(
    () => new ServiceCardBagManager().callGetCardDetailInfoById({ id: CardId }),
    // On the way to the store it may be taken off the shelves.
    { keys: [CardId], events: [StoreEvents.REFRESH_CardInfo], reloadsOnReturn: true },
  );

  // Takes the state that is wanted, not a toggle, so sending the same call twice asks for the same
  // result.
  const share = (is_share: boolean) =>
    submitOnce(() => new ServiceCardBagManager().callSetIsShare({ card_id: CardId, is_share }), {
      onSuccess() {
        // Patching this one field spares a second load, and the check box follows because it draws
        // `card.is_share`. After a failed request the patch is not made, so the box is still given
        // the old value.
        detail.setData((card) => ({ ...card, is_share }));
        tellCardLists();
      },
      toast: '修改成功',
    });

  // Gets the card from the row that was pressed, which exists once the record is loaded.
  // `PageInto` decides in the editor which service saves the rule and which event is raised
  // afterwards.
  const editRules = ({ card_rule }: CardDetailInfo) =>
    NavigationService.gotoUpdateRegulation({ CardId, cardRuler: card_rule, PageInto: 'CardInfo' });

  // The sharing row needs both `rule_manage` and the normal card type. While `pre_review` is set,
  // a tag takes the place of the check box, so sharing can't be changed from here in that state.
  return (
    <LoadedPage of={detail} isGrey style={styles.page}>
      {(card) => (
        <>
          <CodeArea card={card} />
          <Section>
            {card.rule_manage ? (
              <Row
                title="规则"
                value={ruleTexts(card.card_rule).length > 0 ? '修改' : '添加'}
                arrow={`${ImageRoots.MINE_ICON}next.png`}
                onPress={() => editRules(card)}
              />
            ) : null}
          </Section>
          <CardRuleView cardRule={card.card_rule} />
          <Section>
            {card.rule_manage && card.card_type === CardBagType.CardBagType_Normal ? (
              <Row
                title="共享"
                control={
                  card.pre_review ? (
                    <Tag text="审核中" />
                  ) : (
                    <CheckBox label="共享" isChoice={card.is_share} onValueChange={share} />
                  )
                }
              />
            ) : null}
            {(card.is_sale || card.can_sale) &&
              DevelopmentReturn(<SellRow card={card} />, '出售卡功能')}
          </Section>
        </>
      )}
    </LoadedPage>
  );
}

function CodeArea({ card }: { card: CardDetailInfo }) {
  // Four fifths of the window: at 400 points wide this is 320, and the placeholder picture is then
  // 224 high.
  const width = useWindowDimensions().width * 0.8;
  // `undefined` and an empty string mean different things here: the first brings up the message
  // below that the number can't be read, the second does not.
  const opened = openCardNumber(card);
  // `||` rather than `??`, so an empty opened number falls back to `card_no` as well. If that is
  // empty too, the placeholder picture is drawn.
  const number = opened || card.card_no;
  return (
    <View style={styles.codes}>
      {number ? (
        <View style={[styles.number, { width }]}>
          <QRCode value={number} size={150} label="会员二维码" />
          {Util.IsLetterOrNumber(number) ? (
            <Barcode value={number} height={50} barWidth={2} />
          ) : (
            <SelectableText style={styles.text}>{number}</SelectableText>
          )}
        </View>
      ) : (
        <Image
          source={{ uri: `${ImageRoots.MINE_ICON}noQRcode.png` }}
          accessibilityLabel="暂无卡号"
          resizeMode="contain"
          style={{ width, height: width * 0.7 }}
        />
      )}
      {opened === undefined ? <ZText style={TextStyles.detail}>卡号无法读取</ZText> : null}
    </View>
  );
}

/**
 * Each entry is a tuple whose order matters: the message, the text that goes on, the text that
 * declines. The gate gets the whole table and looks at the shop's status.
 */
const aboutStore = {
  [Certified_Status.Certified_Status_NotCertified]: ['你还未开通店铺', '立即开通', '以后再说'],
  [Certified_Status.Certified_Status_Certificating]: ['店铺认证中', '去查看', '取消'],
  [Certified_Status.Certified_Status_Denied]: ['店铺认证被拒绝', '查看原因', '取消'],
} as const;

/**
 * Drawn when `is_sale` or `can_sale` holds, and `is_sale` wins: a card already on sale leads to
 * managing the store, otherwise the row offers to add it.
 */
function SellRow({ card }: { card: CardDetailInfo }) {
  const tap = useSingleTap();
  const navigation = useNavigation();
  const addToStore = async () => {
    const reply = await withLoading(() => new ServicePersonalInfo().callGetUserIsOpenShop());
    // Whoever has gone back meanwhile is led nowhere.
    if (!navigation.isFocused()) return;
    // The gate is asked after a successful reply alone, since the status is read from its data.
    // The store receives the card's `come_from_id`, not its own `id`.
    if (reply.success && (await certificationGate(reply.data.certified_status, aboutStore))) {
      NavigationService.gotoAddToCardStore({ activeId: card.come_from_id });
    }
  };
  const openStore = async () => {
    const { success, data } = await withLoading(() => new ServiceMine().callGetMinePageInfo());
    // Both conditions are tested after the wait, because focus may have changed during the
    // request.
    if (!success || !navigation.isFocused()) return;
    NavigationService.gotoMineStoreManager({
      nickName: data.nick_name,
      storeImage: data.header_image_id,
      accountType: data.account_type,
    });
  };
  return card.is_sale ? (
    <ArrowRow title="已加入小店,去小店管理" onPress={() => tap(openStore)} />
  ) : (
    <ArrowRow title="添加到小店" onPress={() => tap(addToStore)} />
  );
}

const styles = StyleSheet.create({
  page: { paddingBottom: 24 },
  codes: { paddingVertical: 28, alignItems: 'center', rowGap: 8, backgroundColor: Colors.surface },
  number: { alignItems: 'center', rowGap: 22 },
  text: { fontSize: 18, textAlign: 'center', maxWidth: '100%' },
});
