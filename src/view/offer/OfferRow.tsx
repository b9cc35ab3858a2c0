import { View } from 'react-native';
import { UserMarketPaymentType } from '@/core/enumerations';
import { shortYuan } from '@/core/money';
import { concessionText, isProvided, kindText, limitText } from '@/core/offerTerms';
import { NavigationService } from '@/navigation/NavigationService';
import type { GetMarketPayForOtherByPOI } from '@/service/ServiceMarketPayment';
import { PressRow } from '@/widget/row/PressRow';
import { Tag } from '@/widget/Tag';
import { ZText } from '@/widget/ZText';
import { Figures, ShopLine, rowStyles as styles } from './offerParts';

/** An offer to pay for others or to share a bill, or the wish for one. */
export function OfferRow({ offer }: { offer: GetMarketPayForOtherByPOI }) {
  const { payment_id, user_market_payment_type: kind, margin } = offer;
  const provided = isProvided(kind);
  const isPooled = kind === UserMarketPaymentType.UserMarketPaymentType_PayTogether;

  const open = () => {
    if (provided) NavigationService.gotoMarketProvideDetail({ paymentId: payment_id });
    else NavigationService.gotoMarketDemandDetail({ paymentID: payment_id });
  };

  return (
    <PressRow onPress={open} style={styles.row}>
      <ShopLine of={offer}>
        <Tag text={kindText(kind)} />
      </ShopLine>
      <ZText style={styles.text} numberOfLines={1}>
        地址 {offer.address_detail}
      </ZText>
      <ZText style={styles.text}>保证金 {provided ? `${margin}%` : `${shortYuan(margin)}￥`}</ZText>
      <ZText style={styles.text}>有效时间: {limitText(offer.limit_end_time)}</ZText>
      {provided ? null : (
        <ZText style={styles.text}>订单总金额 {shortYuan(offer.total_amount)}</ZText>
      )}
      <View style={styles.line}>
        <ZText style={styles.filling}>优惠条件: {offer.concessional_name}</ZText>
        {provided ? (
          <Figures text={concessionText(offer, isPooled ? 'pooledAtShop' : 'atShop')} />
        ) : null}
      </View>
    </PressRow>
  );
}
