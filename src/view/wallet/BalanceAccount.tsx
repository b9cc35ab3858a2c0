/*
 * Shows the account's balance and its frozen part, and leads to recharging, withdrawing and the
 * bills. useLoaded fetches the account, and LoadedPage hands the data to the body, so the withdraw
 * button passes on the same account that is on screen. Withdrawing goes through gotoForward, which
 * checks the certification first and the balance second.
 */
import { ImageBackground, StyleSheet, View } from 'react-native';

import { DevelopmentReturn, ImageRoots } from '@/core/config';
import { EventNames, toast } from '@/core/events';
import { yuan } from '@/core/money';
import { Util } from '@/core/Util';
import { NavigationService } from '@/navigation/NavigationService';
import { type BalanceAccount as Account, ServiceMyAccount } from '@/service/ServiceMyAccount';
import { Button } from '@/widget/Button';
import { HeaderButton } from '@/widget/page/HeaderButton';
import { useHeader } from '@/widget/page/useHeader';
import { certificationGate } from '@/widget/people/certificationGate';
import { LoadedPage } from '@/widget/record/LoadedPage';
import { useLoaded } from '@/widget/record/useLoaded';
import { Colors, TextStyles } from '@/widget/theme';
import { ZText } from '@/widget/ZText';

/**
 * A falsy answer from certificationGate ends the attempt here. The limit applies to the raw
 * figure, before yuan formats it: 0 gives the toast, while 1 goes on to the withdrawal page. That
 * page receives the balance as it was at the press.
 */
async function gotoForward({ certified_status, account_balance }: Account) {
  if (!(await certificationGate(certified_status))) return;
  if (account_balance < 1) toast('暂无可提现余额');
  else NavigationService.gotoPresent({ totalBalance: account_balance, isBusiness: false });
}

export default function BalanceAccount() {
  // Recharging and withdrawing take place on other pages, so the account is loaded again on the
  // balanceAccount event and on return; otherwise an old figure could stay on screen.
  const account = useLoaded(() => new ServiceMyAccount().callGetBalanceAccount(), {
    events: [EventNames.balanceAccount],
    reloadsOnReturn: true,
  });
  useHeader({
    title: '我的账户',
    right: <HeaderButton text="账单" onPress={NavigationService.gotoBill} />,
  });

  // One switch governs both the withdraw button and the help in the footer. The recharge button
  // depends on the platform instead and appears on Android only.
  const canWithdraw = DevelopmentReturn();
  return (
    <LoadedPage of={account} isGrey footer={canWithdraw ? help : undefined}>
      {(data) => (
        <>
          <ImageBackground source={band} style={styles.band}>
            <ZText style={styles.caption}>余额账户 (元)</ZText>
            <ZText style={styles.balance}>{yuan(data.account_balance)}</ZText>
            <ZText style={styles.caption}>冻结余额: {yuan(data.account_frozen)}元</ZText>
          </ImageBackground>
          <View style={styles.buttons}>
            {Util.isAndroidPlatform() ? (
              <Button size="wide" name="充值" onPress={NavigationService.gotoRecharge} />
            ) : null}
            {canWithdraw ? (
              <Button size="wide" kind="outline" name="提现" onPress={() => gotoForward(data)} />
            ) : null}
          </View>
        </>
      )}
    </LoadedPage>
  );
}

const help = () => (
  <View style={styles.help}>
    <ZText style={styles.mark}>!</ZText>
    <ZText style={TextStyles.detail}>{'\u2002|\u2002'}</ZText>
    <Button
      kind="link"
      size="small"
      name="常见问题"
      onPress={NavigationService.gotoCommonProblem}
    />
  </View>
);

/**
 * The background colour in styles.band lies behind this picture and shows until it has loaded.
 */
const band = { uri: `${ImageRoots.MINE_ICON}accountBgImage.png` };

/**
 * The mark's border takes 1 at the top and 1 at the bottom, so a lineHeight of 14 fills the 16
 * high circle and centres the sign.
 */
const styles = StyleSheet.create({
  band: {
    height: 200,
    alignItems: 'center',
    justifyContent: 'center',
    rowGap: 10,
    backgroundColor: Colors.link,
  },
  caption: { ...TextStyles.body, color: Colors.surface },
  balance: { ...TextStyles.figure, fontSize: 44, color: Colors.surface },
  buttons: { padding: 15 },
  help: { padding: 20, flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  mark: {
    ...TextStyles.note,
    width: 16,
    height: 16,
    lineHeight: 14,
    textAlign: 'center',
    borderWidth: 1,
    borderRadius: 8,
    borderColor: Colors.muted,
  },
});
