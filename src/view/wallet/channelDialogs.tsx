/*
 * Offers two bottom sheets for choosing a channel, both built from `ChannelSheet` for the frame
 * and `channelRows` for the list. They differ in who owns the choice: the payment sheet keeps it
 * in its own state until its button is pressed, while the withdrawal sheet gets it from the caller
 * and reports each tap at once.
 */
import { type ReactNode, useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { ImageRoots } from '@/core/config';
import { PayWay, shortYuan } from '@/core/money';
import { Button } from '@/widget/Button';
import { ModalBase, type ModalHandle, type ModalProps } from '@/widget/dialog/ModalBase';
import { Sheet } from '@/widget/dialog/Sheet';
import { RadioRow } from '@/widget/row/RadioRow';
import { Row } from '@/widget/row/Row';
import { Section } from '@/widget/row/Section';
import { Colors, TextStyles } from '@/widget/theme';
import { channels, payWayNames } from './payWays';

interface ChoosePayWayDialogProps extends ModalProps {
  /** In fen. */
  money?: number;
  /**
   * Gets the way that is marked when the pay button is pressed; closing the sheet otherwise does
   * not call it from here.
   */
  choiceFun?: (way: PayWay) => void;
}

/** Asks whether to pay by Alipay or by WeChat Pay, and remembers the answer for the next time. */
export function ChoosePayWayDialog({ money = 0, choiceFun, ...modal }: ChoosePayWayDialogProps) {
  // A tap on a row changes only this state, and the caller hears nothing until the pay button is
  // pressed.
  const [chosen, setChosen] = useState<PayWay>(PayWay.PayWay_AliPay);
  return (
    <ChannelSheet {...modal}>
      {({ dismiss }) => (
        <>
          <Row title="需支付:" value={`¥${shortYuan(money)}`} valueStyle={styles.money} />
          <Row title="选择支付方式" titleStyle={TextStyles.detail} style={styles.question} />
          {channelRows(chosen, setChosen, payWayNames)}
          <View style={styles.end}>
            <Button
              size="wide"
              name="立即支付"
              onPress={() => dismiss(() => choiceFun?.(chosen))}
            />
          </View>
        </>
      )}
    </ChannelSheet>
  );
}

interface WithdrawWayDialogProps extends ModalProps {
  /**
   * The caller owns this value and the dialog keeps no copy, so the mark moves only when a new
   * `way` is passed in.
   */
  way: PayWay;
  onPress: (way: PayWay) => void;
}

export function WithdrawWayDialog({ way, onPress, ...modal }: WithdrawWayDialogProps) {
  return (
    <ChannelSheet {...modal}>
      {({ dismiss }) => (
        <>
          <Row title="选择提现方式" titleStyle={styles.title} />
          {channelRows(way, (chosen) => {
            // One tap is the whole answer here: the choice is reported and the sheet closes, with
            // no button to confirm.
            onPress(chosen);
            dismiss();
          })}
        </>
      )}
    </ChannelSheet>
  );
}

/**
 * `children` is taken out because the content goes through `renderContent`, which also supplies
 * the handle for dismissing. All other props must be passed on: the caller's `ref` is among them,
 * and without it `show()` would not reach the modal.
 */
function ChannelSheet(props: ModalProps & { children: (dialog: ModalHandle) => ReactNode }) {
  const { children, ...modal } = props;
  return (
    <ModalBase
      {...modal}
      contentPosition={styles.atBottom}
      renderContent={(dialog) => (
        <Sheet>
          <Section>{children(dialog)}</Section>
        </Sheet>
      )}
    />
  );
}

/**
 * A plain function and not a component, so it must not use hooks. A title from `titles` wins over
 * the channel's own name: the payment sheet passes `payWayNames`, the withdrawal sheet passes
 * nothing and shows `name`.
 */
function channelRows(chosen: PayWay, choose: (way: PayWay) => void, titles?: typeof payWayNames) {
  // The row whose way equals `chosen` gets the `choiceSelect` picture, the others
  // `choiceUnselect`.
  const mark = (way: PayWay) =>
    `${ImageRoots.MINE_ICON}${way === chosen ? 'choiceSelect' : 'choiceUnselect'}.png`;
  return channels.map(({ way, name, icon }) => (
    <RadioRow
      key={way}
      isChosen={way === chosen}
      onChoose={() => choose(way)}
      title={titles?.[way] ?? name}
      icon={icon}
      iconSize={32}
      style={styles.channel}
    >
      <Image source={{ uri: mark(way) }} style={styles.mark} />
    </RadioRow>
  ));
}

/**
 * `atBottom` pushes the sheet to the lower edge and stretches it over the full width.
 */
const styles = StyleSheet.create({
  atBottom: { justifyContent: 'flex-end', alignItems: 'stretch' },
  title: { ...TextStyles.heading, textAlign: 'center' },
  money: { fontSize: 22, fontWeight: '600', color: Colors.danger },
  question: { minHeight: 40 },
  channel: { height: 60 },
  mark: { width: 22, height: 22 },
  end: { paddingHorizontal: 15 },
});
