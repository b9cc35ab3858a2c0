/*
 * Shows the merchant's available balance and links to the bills, withdrawal and unsettled orders.
 * The balance is loaded first, and the whole page is drawn from that one answer. The only local
 * state is whether the unsettled group is unfolded; the other rows just navigate.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { EventNames } from '@/core/events';
import { yuan } from '@/core/money';
import { OrderState } from '@/core/orderStates';
import { NavigationService } from '@/navigation/NavigationService';
import { ServiceFundsManager } from '@/service/ServiceFundsManager';
import { Button } from '@/widget/Button';
import { useHeader } from '@/widget/page/useHeader';
import { LoadedPage } from '@/widget/record/LoadedPage';
import { useLoaded } from '@/widget/record/useLoaded';
import { Row } from '@/widget/row/Row';
import { Block, Section } from '@/widget/row/Section';
import { TextStyles } from '@/widget/theme';
import { ZText } from '@/widget/ZText';

/**
 * `orderState` serves both as the React key and as the route parameter, so each entry needs a
 * different one. The remaining properties are spread onto the row, so a property added here
 * becomes a prop of `Row`.
 */
const unsettled = [
  { title: '交易中', detail: '进行中的订单金额', orderState: OrderState.OrderToBeReceived },
  { title: '结算中', detail: '结算中的订单金额', orderState: OrderState.OrderToBePay },
];

/** What the merchant can withdraw, and the ways to bills, open orders and withdrawals. */
export default function BusinessAccountData() {
  useHeader({ title: '账户管理' });
  // Registers for the balance event, which ties the loaded figure to balance changes made
  // elsewhere. The answer's `account_balance` is shown through `yuan` but handed to the withdrawal
  // screen unformatted, so that screen receives the raw amount.
  const account = useLoaded(() => new ServiceFundsManager().callGetAccountMoney(), {
    events: [EventNames.balanceAccount],
  });
  // Folded at first. Folding maps an empty array instead of hiding rows, so the two entries are
  // not mounted until the title row is pressed.
  const [openWaitType, setOpenWaitType] = useState(false);
  return (
    <LoadedPage of={account} isGrey>
      {({ account_balance: totalBalance }) => (
        <>
          <Block style={styles.head}>
            <ZText style={TextStyles.detail}>可用金额(元)</ZText>
            <View style={styles.amount}>
              <ZText style={TextStyles.figure}>{yuan(totalBalance)}</ZText>
              <Button
                kind="link"
                name="明细>"
                onPress={NavigationService.gotoBusinessTradingRecordTab}
              />
            </View>
          </Block>
          <Section>
            <Row
              title="提现"
              onPress={() => NavigationService.gotoPresent({ totalBalance, isBusiness: true })}
            />
            <Row title="待结算(元)" onPress={() => setOpenWaitType(!openWaitType)} />
            {(openWaitType ? unsettled : []).map(({ orderState, ...texts }) => (
              <Row
                key={orderState}
                {...texts}
                style={styles.folded}
                onPress={() => NavigationService.gotoWaitClearing({ orderState })}
              />
            ))}
            <Row title="已提现(元)" onPress={NavigationService.gotoWithdrawList} />
          </Section>
        </>
      )}
    </LoadedPage>
  );
}

/**
 * The deeper left padding of `folded` sets the two unfolded entries apart from the row that opens
 * them.
 */
const styles = StyleSheet.create({
  head: { paddingVertical: 22, rowGap: 6 },
  amount: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  folded: { paddingLeft: 35 },
});
