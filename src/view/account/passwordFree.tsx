/*
 * Holds the requests and the limit picker for password-free payment. Settings are loaded here,
 * then changed either by the switch, which updates the loaded record, or by saving a limit, which
 * closes the screen. Both changes go through `submitOnce`, and callers use its result to decide
 * what follows.
 */
import { StyleSheet } from 'react-native';

import { toast } from '@/core/events';
import { yuan } from '@/core/money';
import { type GetSecretPayment, ServiceAppPay } from '@/service/ServiceAppPay';
import { submitOnce } from '@/widget/form/submitOnce';
import { MoneySetWidget } from '@/widget/money/MoneySetWidget';
import type { Loaded } from '@/widget/record/useLoaded';
import { Block } from '@/widget/row/Section';
import { TextStyles } from '@/widget/theme';
import { ZText } from '@/widget/ZText';

/**
 * The digest and the time belong to one proof and have to be sent as a pair.
 */
interface Proof {
  digest: string;
  time: string;
}

export type PaySettings = Loaded<GetSecretPayment>;

export const loadPaySettings = () => new ServiceAppPay().callGetSecretPayment();

export const limitNote = (fen: number) => `(免密额度为${yuan(fen)}元)`;

/**
 * Without a proof both password fields are `undefined`, as when the switch is turned off directly.
 * The record changes only on success, and its other fields are kept.
 */
export const switchPasswordFree = (settings: PaySettings, isOn: boolean, proof?: Proof) =>
  submitOnce(
    () =>
      new ServiceAppPay().callExemptionState({
        exemption_state: isOn,
        pay_password: proof?.digest,
        verify_time: proof?.time,
      }),
    { onSuccess: () => settings.setData((held) => ({ ...held, is_exemption: isOn })) },
  );

/** Closes the screen when it has succeeded. */
export const saveLimit = (exemption_limit: number, { digest, time }: Proof) =>
  submitOnce(
    () =>
      new ServiceAppPay().callNonSecretPayment({
        exemption_limit,
        pay_password: digest,
        verify_time: time,
      }),
    { onSuccess: () => toast('设置成功'), back: 1 },
  );

interface LimitChooserProps {
  hint: string;
  /** In fen. */
  used: number;
  /**
   * Receives the chosen limit in fen; the picker itself sends nothing to the server.
   */
  onChange: (fen: number) => void;
}

export const LimitChooser = ({ hint, used, onChange }: LimitChooserProps) => (
  <Block style={styles.block}>
    <ZText style={styles.hint}>{hint}</ZText>
    <MoneySetWidget usedMoney={used} moneyChange={onChange} />
  </Block>
);

const styles = StyleSheet.create({
  block: { rowGap: 12 },
  hint: { ...TextStyles.detail, fontSize: 13 },
});
