import { type Ref, useRef, useState } from 'react';
import { ImageBackground, StyleSheet, View } from 'react-native';
import { toast } from '@/core/events';
import { NavigationService } from '@/navigation/NavigationService';
import {
  type GoodInfo,
  mostExchanged,
  ServiceUserAccountScore,
  UserMarketRandomActivityType,
} from '@/service/ServiceUserAccountScore';
import { Button } from '@/widget/Button';
import { ask } from '@/widget/dialog/ask';
import type { ModalHandle } from '@/widget/dialog/ModalBase';
import { TitledDialog } from '@/widget/dialog/TitledDialog';
import { submitOnce } from '@/widget/form/submitOnce';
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

const type = UserMarketRandomActivityType.UserMarketRandomActivityType_IntegralStore;

/** The points mall: what points are exchanged for goes into the card bag. */
export default function CreditsExchange() {
  useHeader({ title: '积分兑换' });
  const mall = useWholeList({
    load: () => new ServiceUserAccountScore().callQueryScore({ type }),
    rowsOf: ({ active_detail }) => active_detail.good_list,
    idOf: (good: GoodInfo) => good.id,
  });
  const dialog = useRef<ModalHandle>(null);
  const [good_id, setGoodId] = useState('');
  const [count, setCount] = useState(0);

  function askForCount({ id }: GoodInfo) {
    setGoodId(id);
    setCount(0);
    dialog.current?.show();
  }

  async function exchange() {
    if (count < 1) return toast('请选择兑换次数');
    if (count > mostExchanged) return toast(`最多兑换${mostExchanged}次`);
    const request = { active_id: mall.data?.active_detail.active_id ?? '', good_id, count };
    await submitOnce(() => new ServiceUserAccountScore().callExchangeScore(request), {
      onSuccess: mall.reload,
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
