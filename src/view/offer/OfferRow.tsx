/*
 * Draws one market offer as a pressable row and opens its detail page. `isProvided` splits the
 * rows in two: an offer to pay shows its deposit as a percentage and its concession as figures, a
 * wish shows its deposit as money and adds the order total. The row keeps no state and takes what
 * it shows from `offer`.
 */
import { View } from 'react-native';
import { UserMarketPaymentType } from '@/core/enumerations';
import { shortYuan } from '@/core/money';
import { concessionText, isProvided, kindText, limitText } from '@/core/offerTerms';
import { NavigationService } from '@/navigation/NavigationService';
import type { GetMarketPayForOtherByPOI } from '@/service/ServiceMarketPayment';
import { PressRow } from '@/widget/row/PressRow';
import { Tag } from '@/widget/Tag';
import { Colors, TextStyles } from '@/widget/theme';
import { ZSplitLine } from '@/widget/ZSplitLine';
import { ZText } from '@/widget/ZText';
import { Figures, ShopLine, rowStyles as styles } from './offerParts';

/**
 * The value is nested inside the name's text, so both share one line and are cut off together when
 * too long.
 */
const Fact = ({ name, value }: { name: string; value: string }) => (
  <ZText style={styles.text} numberOfLines={1}>
    {name} <ZText style={{ color: Colors.text }}>{value}</ZText>
  </ZText>
);

/** An offer to pay for others or to share a bill, or the wish for one. */
export function OfferRow({ offer }: { offer: GetMarketPayForOtherByPOI }) {
  // `margin` changes its unit with the kind: 10 is shown as 10% on an offer, but goes through
  // `shortYuan` as an amount on a wish.
  const { payment_id, user_market_payment_type: kind, margin } = offer;
  const provided = isProvided(kind);
  const isPooled = kind === UserMarketPaymentType.UserMarketPaymentType_PayTogether;

  // The two routes spell their parameter differently, `paymentId` and `paymentID`, so the branches
  // cannot share one object.
  const open = () => {
    if (provided) NavigationService.gotoMarketProvideDetail({ paymentId: payment_id });
    else NavigationService.gotoMarketDemandDetail({ paymentID: payment_id });
  };

  return (
    <PressRow onPress={open} style={styles.row}>
      <ShopLine of={offer}>
        <Tag text={kindText(kind)} tone={provided ? 'info' : 'warning'} />
      </ShopLine>
      <Fact name="地址" value={offer.address_detail} />
      <Fact name="保证金" value={provided ? `${margin}%` : `${shortYuan(margin)}￥`} />
      <Fact name="有效时间:" value={limitText(offer.limit_end_time)} />
      {provided ? null : <Fact name="订单总金额" value={String(shortYuan(offer.total_amount))} />}
      <ZSplitLine />
      <View style={styles.line}>
        <ZText style={styles.filling}>
          优惠条件: <ZText style={TextStyles.body}>{offer.concessional_name}</ZText>
        </ZText>
        {provided ? (
          <Figures text={concessionText(offer, isPooled ? 'pooledAtShop' : 'atShop')} />
        ) : null}
      </View>
    </PressRow>
  );
}
