import { useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';

import { toast } from '@/core/events';
import { NavigationService } from '@/navigation/NavigationService';
import { showAlert } from '@/platform/alert';
import { FormPage } from '@/widget/form/FormPage';
import { askPayPassword } from '@/widget/money/askPayPassword';
import { useMoneyMove } from '@/widget/money/useMoneyMove';
import { useHeader } from '@/widget/page/useHeader';
import { LoadedPage } from '@/widget/record/LoadedPage';
import { useLoaded } from '@/widget/record/useLoaded';
import { Section } from '@/widget/row/Section';
import { SwitchRow } from '@/widget/row/SwitchRow';
import {
  LimitChooser,
  limitNote,
  loadPaySettings,
  saveLimit,
  switchPasswordFree,
} from './passwordFree';

const offerPayPassword = () =>
  showAlert('提示', '您还未设置支付密码，是否立即设置?', [
    { text: '是', onPress: () => NavigationService.gotoSetPayPassword({ showFree: false }) },
    { text: '否', onPress: NavigationService.goBack },
  ]);

/** Password-free payment and its limit. Every change asks for the pay password. */
export default function SetAvoidPasswordMoney() {
  const settings = useLoaded(loadPaySettings, { reloadsOnReturn: true });
  const [limit, setLimit] = useState(0);
  const { once } = useMoneyMove();
  useHeader({ title: '设置免密金额' });

  const navigation = useNavigation();
  const lacksPayPassword = settings.data?.is_set_pay_password === false;
  useEffect(() => {
    // The answer may come under a screen that a push has opened, and "否" would close that one.
    if (lacksPayPassword && navigation.isFocused()) offerPayPassword();
  }, [lacksPayPassword, navigation]);

  async function flip(isOn: boolean) {
    if (!settings.data?.is_set_pay_password) return offerPayPassword();
    const proof = await askPayPassword();
    if (!proof || !(await switchPasswordFree(settings, isOn, proof))) return;
    setLimit(0);
    toast('设置成功');
  }

  async function confirm() {
    if (limit < 1) return toast('请设置正确的免密额度');
    const proof = await askPayPassword();
    if (proof) await saveLimit(limit, proof);
  }

  return (
    <LoadedPage of={settings} isGrey scrolls={false}>
      {({ is_exemption: isOn, exemption_limit, used_exemption }) => (
        <FormPage action={isOn ? '确定' : undefined} onSubmit={() => once(confirm)}>
          <Section>
            <SwitchRow
              title={isOn ? `已开启免密${limitNote(exemption_limit)}` : '已关闭免密'}
              value={isOn}
              onValueChange={() => once(() => flip(!isOn))}
            />
          </Section>
          {isOn ? (
            <LimitChooser
              hint="选择金额（您可以选择10至500之间的任何金额）"
              used={used_exemption}
              onChange={setLimit}
            />
          ) : null}
        </FormPage>
      )}
    </LoadedPage>
  );
}
