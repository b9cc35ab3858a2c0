import { StyleSheet, View } from 'react-native';
import { UserMarketPaymentType } from '@/core/enumerations';
import { Util } from '@/core/Util';
import { NavigationService } from '@/navigation/NavigationService';
import type { GetMarketPayForOtherByPOI } from '@/service/ServiceMarketPayment';
import { PressRow } from '@/widget/row/PressRow';
import { Colors } from '@/widget/theme';
import { ZText } from '@/widget/ZText';

const { UserMarketPaymentType_PayForOther: payForOther, UserMarketPaymentType_PayTogether } =
  UserMarketPaymentType;
const { UserMarketPaymentType_WishPay } = UserMarketPaymentType;

const isProvided = (kind: number) =>
  kind === payForOther || kind === UserMarketPaymentType_PayTogether;

/** An offer to pay for others or to share a bill, or the wish for one. */
export function OfferRow({ offer }: { offer: GetMarketPayForOtherByPOI }) {
  const { payment_id, user_market_payment_type: kind, margin, limit_end_time } = offer;
  const provided = isProvided(kind);
  const isForOther = kind === payForOther || kind === UserMarketPaymentType_WishPay;

  const open = () => {
    if (provided) NavigationService.gotoMarketProvideDetail({ paymentId: payment_id });
    else NavigationService.gotoMarketDemandDetail({ paymentID: payment_id });
  };

  return (
    <PressRow onPress={open} style={styles.row}>
      <View style={styles.line}>
        <ZText style={styles.shop} numberOfLines={1}>
          {offer.pay_shop_name}
        </ZText>
        <ZText style={styles.branch} numberOfLines={1}>
          {offer.branch_name}
        </ZText>
        <ZText style={styles.kind}>{isForOther ? '代付' : '拼单'}</ZText>
      </View>
      <ZText style={styles.text} numberOfLines={1}>
        地址 {offer.address_detail}
      </ZText>
      <ZText style={styles.text}>
        保证金 {provided ? `${margin}%` : `${Util.branchConvertElement(margin)}￥`}
      </ZText>
      <ZText style={styles.text}>有效时间: {limit_end_time || '永久有效'}</ZText>
      {provided ? null : (
        <ZText style={styles.text}>
          订单总金额 {Util.branchConvertElement(offer.total_amount)}
        </ZText>
      )}
      <View style={styles.line}>
        <ZText style={styles.terms}>优惠条件: {offer.concessional_name}</ZText>
        {provided ? <Concession offer={offer} /> : null}
      </View>
    </PressRow>
  );
}

/** What the provider takes off: a share of the bill, an amount, or both. */
function Concession({ offer }: { offer: GetMarketPayForOtherByPOI }) {
  const { concessional_discount, concessional_money, user_market_payment_type: kind } = offer;
  const discount = (
    <ZText style={styles.number}>{Util.fomartMoney(concessional_discount / 100)}</ZText>
  );
  const money = <ZText style={styles.number}>{Util.fomartMoney(concessional_money / 100)}</ZText>;
  const isShared = kind !== payForOther;
  if (concessional_discount && concessional_money) {
    return (
      <ZText style={styles.concession}>
        {discount} 折再减{money} 元
      </ZText>
    );
  }
  if (concessional_money) {
    return (
      <ZText style={styles.concession}>
        {isShared ? '拼单最高优惠' : ''}￥{money}
      </ZText>
    );
  }
  if (!concessional_discount) return null;
  return (
    <ZText style={styles.concession}>
      {isShared ? '拼单折扣' : ''}
      {discount}折
    </ZText>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'column',
    alignItems: 'stretch',
    rowGap: 6,
    paddingVertical: 12,
    paddingHorizontal: 15,
  },
  line: { flexDirection: 'row', alignItems: 'center', columnGap: 8 },
  shop: { flexShrink: 1, fontSize: 16, fontWeight: '500' },
  branch: { flex: 1, fontSize: 13, color: Colors.muted },
  kind: {
    paddingHorizontal: 6,
    borderRadius: 3,
    overflow: 'hidden',
    lineHeight: 20,
    fontSize: 12,
    color: Colors.surface,
    backgroundColor: Colors.brand,
  },
  text: { fontSize: 13, color: Colors.muted },
  terms: { flex: 1, fontSize: 13, color: Colors.muted },
  concession: { fontSize: 14, color: Colors.danger },
  number: { fontWeight: 'bold', color: Colors.danger },
});
