/*
 * Lists what points can be exchanged for, under the balance, and carries out an exchange. Pressing
 * a row stores the good, resets the count and opens the dialog; its stepper writes the count into
 * the page's state. Confirming checks the count, asks the service for the current price and sends
 * the exchange only if that price hasn't changed. A success reloads the list, and the balance with
 * it.
 */
import { type Ref, useRef, useState } from 'react';
import { ImageBackground, StyleSheet, View } from 'react-native';
import { toast } from '@/core/events';
import { NavigationService } from '@/navigation/NavigationService';
import {
  GoodInfo,
  mostExchanged,
  ServiceUserAccountScore,
  UserMarketRandomActivityType,
} from '@/service/ServiceUserAccountScore';
import { Button } from '@/widget/Button';
import { ask } from '@/widget/dialog/ask';
import type { ModalHandle } from '@/widget/dialog/ModalBase';
import { TitledDialog } from '@/widget/dialog/TitledDialog';
import { refused, submitOnce } from '@/widget/form/submitOnce';
import { useWholeList } from '@/widget/list/usePagedList';
import { ZFlatList } from '@/widget/list/ZFlatList';
import { NumberStepper } from '@/widget/money/NumberStepper';
import { PageContainer } from '@/widget/page/PageContainer';
import { useHeader } from '@/widget/page/useHeader';
import { Row } from '@/widget/row/Row';
import { Colors, TextStyles } from '@/widget/theme';
import { ZSplitLine } from '@/widget/ZSplitLine';
import { ZText } from '@/widget/ZText';
import { icon } from './icon';

/**
 * `type` is declared below but read only when `query` is called, after the module has been
 * evaluated. A call while the module is still loading would throw.
 */
const query = () => new ServiceUserAccountScore().callQueryScore({ type });
const type = UserMarketRandomActivityType.UserMarketRandomActivityType_IntegralStore;

/** The points mall: what points are exchanged for goes into the card bag. */
export default function CreditsExchange() {
  useHeader({ title: '积分兑换' });
  // One reply holds both the goods and `score_balance`, so reloading this list also renews the
  // figure in the banner.
  const mall = useWholeList({
    load: query,
    rowsOf: ({ active_detail }) => active_detail.good_list,
    idOf: (good: GoodInfo) => good.id,
  });
  const dialog = useRef<ModalHandle>(null);
  // An empty good stands in until a row is pressed, which spares `send` a null check.
  const [good, setGood] = useState(new GoodInfo());
  const [count, setCount] = useState(0);

  // The count belongs to the page and outlives the dialog. Without the reset, a number picked for
  // an earlier good would still be there for this one.
  function askForCount(chosen: GoodInfo) {
    setGood(chosen);
    setCount(0);
    dialog.current?.show();
  }

  /** An exchange names no price: what is taken must be what the row has shown. */
  async function send() {
    // Uses a fresh reply, not the list on screen, which may be old by now. If the query fails, its
    // reply is returned as the outcome and nothing is exchanged.
    const now = await query();
    if (!now.success) return now;
    const { active_id, good_list } = now.data.active_detail;
    // A good that is no longer listed gives undefined; there is then no price to compare, and the
    // answer is left to the exchange request.
    const price = good_list.find(({ id }) => id === good.id)?.price;
    // If the row showed 100 and the service now says 120, the user is told 120 and no exchange is
    // sent.
    if (price !== undefined && price !== good.price) {
      return refused(`所需积分已变为${price}，请确认后再兑换`);
    }
    // `active_id` comes from the query just made, so it belongs to the same reply as the price
    // that was compared.
    return new ServiceUserAccountScore().callExchangeScore({ active_id, good_id: good.id, count });
  }

  async function exchange() {
    // Both bounds are allowed: 1 and `mostExchanged` pass, 0 and `mostExchanged` + 1 end in a
    // toast before anything is sent.
    if (count < 1) return toast('请选择兑换次数');
    if (count > mostExchanged) return toast(`最多兑换${mostExchanged}次`);
    await submitOnce(send, {
      onSuccess: mall.reload,
      toast: '兑换成功',
      // The card bag opens only when the user agrees; otherwise the mall stays on screen.
      async next() {
        if (await ask('已添加至卡包，可随时使用')) NavigationService.gotoCardAndTicketBag();
      },
    });
  }

  return (
    <PageContainer>
      <ImageBackground source={icon('accountBgImage')} style={styles.banner}>
        <ZText style={styles.caption}>积分账户</ZText>
        <ZText style={styles.balance}>{mall.data?.score_balance ?? '--'}</ZText>
      </ImageBackground>
      <ZFlatList
        {...mall.list}
        renderItem={({ item }) => (
          <View role="group" aria-label={item.name}>
            <Row
              title={` ${item.price}积分兑换${item.name}`}
              style={styles.row}
              control={
                <Button kind="outline" size="small" name="兑换" onPress={() => askForCount(item)} />
              }
            />
            <ZSplitLine />
          </View>
        )}
      />
      <ExchangeCountDialog ref={dialog} onChange={setCount} onExchange={exchange} />
    </PageContainer>
  );
}

interface ExchangeCountDialogProps {
  ref: Ref<ModalHandle>;
  onChange: (count: number) => void;
  onExchange: () => void;
}

/**
 * The stepper reports each count through `onChange`, while `onExchange` carries none: the page
 * reads the count from its own state. The cancel button has no handler of its own.
 */
const ExchangeCountDialog = ({ ref, onChange, onExchange }: ExchangeCountDialogProps) => (
  <TitledDialog
    ref={ref}
    title="兑换次数"
    lines={[`(最多兑换${mostExchanged}次)`]}
    buttons={[{ text: '取\u2003消' }, { text: '确\u2003定', onPress: onExchange }]}
  >
    <View style={styles.stepper}>
      <NumberStepper label="兑换次数" callBack={onChange} />
    </View>
  </TitledDialog>
);

const styles = StyleSheet.create({
  banner: {
    height: 150,
    alignItems: 'center',
    justifyContent: 'center',
    rowGap: 6,
    backgroundColor: Colors.brand,
  },
  caption: { ...TextStyles.body, color: Colors.surface },
  balance: { ...TextStyles.figure, fontSize: 40, color: Colors.surface },
  row: { minHeight: 60 },
  stepper: { marginTop: 18, marginBottom: 8, alignItems: 'center' },
});
