/*
 * Takes the payment for an order that already exists: the user picks a way and confirms, `_pay`
 * checks the price, calls the pay service and sorts the answer into success, unknown outcome or
 * error code. A password is asked for only when the answer demands one, and `_pay` then calls
 * itself with the digits. Each road to success ends in `_gotoPage`. The flow starts through
 * `move.once`, looks at `move.isHere()` after waiting, and gives its button up to `move.askAgain`
 * when there is one.
 */
import { useState } from 'react';
import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { ImageRoots } from '@/core/config';
import { AppEvents, EventNames, toast, withLoading } from '@/core/events';
import { PayErrorCode, PayWay, shortYuan } from '@/core/money';
import { StringInfo } from '@/core/StringInfo';
import { NavigationService } from '@/navigation/NavigationService';
import type { PayOrderParam } from '@/navigation/params/wallet';
import type { ScreenProps } from '@/navigation/stack';
import { isPaid } from '@/service/pay/isPaid';
import { PayService } from '@/service/pay/PayService';
import { readAgain } from '@/service/readAgain';
import { ServiceOrderList } from '@/service/ServiceOrderList';
import { Button } from '@/widget/Button';
import { askPayDigits } from '@/widget/money/askPayPassword';
import { useMoneyMove } from '@/widget/money/useMoneyMove';
import { PageContainer } from '@/widget/page/PageContainer';
import { useHeader } from '@/widget/page/useHeader';
import { RadioRow } from '@/widget/row/RadioRow';
import { Section } from '@/widget/row/Section';
import { Colors, TextStyles } from '@/widget/theme';
import { ZText } from '@/widget/ZText';
import { payWayNames } from './payWays';

const ways = [
  { way: PayWay.PayWay_AppPay, picture: 'balance.png' },
  { way: PayWay.PayWay_AliPay, picture: 'zhifubao.png', hint: '推荐安装支付宝5.0及以上版本' },
  { way: PayWay.PayWay_WxPay, picture: 'weixin.png', hint: '推荐安装微信5.0及以上版本' },
];

/**
 * The cashier. A form hears through `useLastOrder` that its own order is paid: `paySuccess` alone
 * tells of any order.
 */
export default function PayOrder({ route }: ScreenProps<Partial<PayOrderParam>>) {
  // Every param may be missing. The amount then falls back to 0, which `_pay` refuses, so an order
  // that came without a price cannot be paid.
  const { order_id = '', order_amount: given = 0, order_number = '', isFromStore } = route.params;
  // Starts with the amount from the route, but `isPriceShown` may replace it. The heading, the
  // button and the password dialog all read this state, so they show the same price.
  const [order_amount, setAmount] = useState(given);
  const [chosen, setChosen] = useState<PayWay>(PayWay.PayWay_AppPay);
  const move = useMoneyMove();
  useHeader({ title: '支付订单' });

  // `lastPaid` must be set before the event goes out, because a listener has to be able to tell
  // which order `paySuccess` is about.
  function _gotoPage() {
    move.leave();
    PayService.lastPaid = order_id;
    AppEvents.emit(EventNames.paySuccess, '');
    toast(StringInfo.Pay_Success);
  }

  /** A payment names no amount, and a seller may change it: what is taken must stand here. */
  async function isPriceShown() {
    // Without `isFromStore` the amount from the route stands, and no request is made.
    if (!isFromStore) return true;
    const order = await new ServiceOrderList().callGetOrderDetailsInfo({ id: order_id });
    // Without a fresh price there is nothing to compare, so a failed read stops the payment.
    if (!order.success) return false;
    const { total_pay_amount } = order.data;
    if (total_pay_amount === order_amount) return true;
    // Nothing is left to pay.
    if (total_pay_amount === 0) _gotoPage();
    else toast(`卖家已将价格改为${shortYuan(total_pay_amount)}元，请确认后再支付`);
    // The new price is put on the page and the answer is still false, so the user has to confirm
    // again. With 5000 fen shown and 4500 read, the toast names the new price, the button is
    // redrawn and nothing is taken until the next tap.
    setAmount(total_pay_amount);
    AppEvents.emit(EventNames.buyerOrderRefresh, '');
    return false;
  }

  // The second pass, with a password, goes through the price check again, since the seller may
  // have changed the price while the digits were being typed.
  async function _pay(password = ''): Promise<unknown> {
    // Written as a negation so that `NaN` is refused too; `order_amount < 1` would let it through.
    if (!(order_amount >= 1)) return toast('价格错误');
    // The page may have been left while the price was being read, and no payment may start after
    // that.
    if (!(await withLoading(isPriceShown)) || !move.isHere()) return;
    const result = await new PayService().payForOrder(chosen, order_id, password);
    if (result.success) return _gotoPage();
    // This comes before the error codes because the money may already have moved. The order's bill
    // is looked up instead of paying a second time.
    if (result.isUnknown) return move.findOut(() => isPaid(order_id), _gotoPage);
    switch (result.errorCode) {
      case PayErrorCode.ERROR_Pay_Password_No_Post:
      case PayErrorCode.Error_Pay_Exemption_Limit_Not_Enough:
      case PayErrorCode.Error_Pay_Exemption_Limit_Not_Options: {
        // When the page is gone or the dialog gives no digits, the payment ends here without a
        // message.
        const digits = move.isHere() && (await askPayDigits(order_amount));
        return digits ? _pay(digits) : undefined;
      }
      case PayErrorCode.Error_Money_Not_Enough:
        return toast(StringInfo.Not_Sufficient_Funds);
      case PayErrorCode.ERROR_Pay_Password_Not_Set:
        return move.isHere() && NavigationService.gotoSetPayPassword({ showFree: false });
      case PayErrorCode.ERROR_Pay_Password_Not_Match:
        return toast(StringInfo.Pay_Password_Error);
      default:
        // The order may be over, and still look open on the page that has led here.
        void readAgain();
    }
  }

  const amount = `¥${shortYuan(order_amount)}`;
  // Used only while `move.askAgain` is empty. Otherwise that object supplies both name and
  // handler, and the button no longer starts `_pay`.
  const confirm = { name: `确认支付\u2003${amount}`, onPress: () => move.once(_pay) };
  return (
    <PageContainer isGrey>
      <ScrollView>
        <View style={styles.order}>
          <ZText style={styles.amount}>{amount}</ZText>
          <ZText style={TextStyles.detail}>订单编号：{order_number}</ZText>
        </View>
        <Section>
          {ways.map(({ way, picture, hint }) => (
            <RadioRow
              key={way}
              isChosen={way === chosen}
              onChoose={() => setChosen(way)}
              title={payWayNames[way] ?? ''}
              detail={hint}
              icon={ImageRoots.MINE_ICON + picture}
              iconSize={36}
              style={styles.way}
            >
              {way === chosen ? <Image source={tick} style={styles.tick} /> : null}
            </RadioRow>
          ))}
        </Section>
      </ScrollView>
      <View style={styles.bar}>
        <Button size="wide" style={styles.confirm} {...(move.askAgain ?? confirm)} />
      </View>
    </PageContainer>
  );
}

const tick = { uri: `${ImageRoots.EXPLORE_ICON}success.png` };

const styles = StyleSheet.create({
  order: { paddingVertical: 32, rowGap: 8, alignItems: 'center', backgroundColor: Colors.surface },
  amount: { ...TextStyles.figure, fontSize: 38 },
  way: { height: 70 },
  tick: { width: 22, height: 22 },
  bar: { paddingHorizontal: 15, paddingVertical: 10, backgroundColor: Colors.surface },
  confirm: { marginTop: 0 },
});
