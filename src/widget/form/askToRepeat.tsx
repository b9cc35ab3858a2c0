/*
 * Asks the user whether a submission that may already have worked should be sent again. The
 * attempt's path selects a screen where the result can be looked up, and that screen gets a button
 * between repeating and cancelling. The text of the tapped button is itself the answer, which then
 * decides about opening the screen and about the result.
 */
import { StyleSheet } from 'react-native';
import { NavigationService as go } from '@/navigation/NavigationService';
import { DialogBox } from '../dialog/DialogBox';
import { openDialog } from '../dialog/DialogHost';
import { ModalBase } from '../dialog/ModalBase';
import { Colors } from '../theme';
import { ZText } from '../ZText';

type Place = readonly [name: string, open: () => void];

/**
 * The two share a button text but open different screens.
 */
const orders: Place = ['查看订单', () => go.gotoMyOrder()];
const offers: Place = ['查看订单', () => go.gotoPaymentManager({ tab: 'PaymentOrderList' })];

/** Where people see for themselves whether it has worked, by service and method: what costs money. */
const places: Record<string, Place> = {
  'serviceCreateOrder/CreateOrder': orders,
  'serviceCreateOrder/CreateAirlineOrder': orders,
  'serviceCreateOrder/CreateDrawDepositsOrder': ['查看账单', go.gotoBill],
  'serviceFundsManager/ApplyWithdraw': ['查看提现', go.gotoWithdrawList],
  'serviceMarketPayment/AddPayForOtherOrShareBill': ['查看发布', () => go.gotoPaymentManager()],
  'serviceMarketPaymentDemand/CreateOrder': offers,
  'serviceMarketPaymentProvide/AcceptMarketPayment': offers,
  'serviceUserAccountScore/ExchangeScore': ['查看卡包', go.gotoCardAndTicketBag],
};

/** Asks whether to send again what may have worked. Looking it up sends nothing. */
export async function askToRepeat(attempt: string): Promise<boolean> {
  // Only the last two parts of the path count: `a/b/ApplyWithdraw` is looked up as
  // `b/ApplyWithdraw`. An attempt that isn't listed gets just the two fixed buttons.
  const place = places[attempt.split('/').slice(-2).join('/')];
  const choice = await openDialog<string>((answer) => (
    <ModalBase
      startsOpen
      onCoverPress={() => answer('')}
      onPressBack={() => answer('')}
      renderContent={({ dismiss }) => (
        <DialogBox
          buttons={['仍要提交', ...(place ? [place[0]] : []), '取消'].map((text) => ({
            text,
            color: text === '取消' ? Colors.muted : Colors.link,
            onPress: () => dismiss(() => answer(text)),
          }))}
        >
          <ZText style={styles.question}>您上一次的提交可能已成功，仍要提交吗？</ZText>
        </DialogBox>
      )}
    />
  ));
  // A place's name must differ from the two fixed texts, or one tap would mean both.
  if (choice === place?.[0]) place?.[1]();
  // Cancelling, the cover, the back key and looking it up all give false, so nothing is repeated
  // without the explicit button.
  return choice === '仍要提交';
}

const styles = StyleSheet.create({
  question: { fontSize: 16, lineHeight: 24, textAlign: 'center' },
});
