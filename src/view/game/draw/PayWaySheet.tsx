/*
 * Asks how a draw is to be paid and hands the choice to its owner. The sheet shows the amount and
 * two ways to pay; a press on the pay button closes it and then calls gotoPay with the way and the
 * order. No payment is made here.
 */
import { useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { ImageRoots } from '@/core/config';
import { PayWay, shortYuan } from '@/core/money';
import { Button } from '@/widget/Button';
import { ModalBase, type ModalProps } from '@/widget/dialog/ModalBase';
import { Sheet } from '@/widget/dialog/Sheet';
import { RadioRow } from '@/widget/row/RadioRow';
import { Row } from '@/widget/row/Row';
import { Section } from '@/widget/row/Section';
import { TextStyles } from '@/widget/theme';

interface PayWaySheetProps extends ModalProps {
  /** In fen. */
  money?: number;
  /**
   * Read when the pay button is pressed and given back to gotoPay, so the caller learns which
   * order the choice was for.
   */
  order_id: string;
  /** Called once the sheet has gone. */
  gotoPay: (payWay: PayWay, orderId: string) => void;
}

/**
 * The rows are drawn in this order. A new way needs an entry here and must be one that the gotoPay
 * of the caller can handle.
 */
const ways = [
  { way: PayWay.PayWay_AliPay, name: '支付宝支付', picture: 'payAli.png' },
  { way: PayWay.PayWay_WxPay, name: '微信支付', picture: 'payWeChat.jpg' },
];

/**
 * Builds the source of the mark in the row: the chosen way gets choiceSelect.png, the other
 * choiceUnselect.png.
 */
const radio = (isChosen: boolean) => ({
  uri: ImageRoots.MINE_ICON + (isChosen ? 'choiceSelect.png' : 'choiceUnselect.png'),
});

/** Alipay or WeChat Pay for a draw. It opens on what was chosen last. */
export function PayWaySheet({ money = 0, order_id, gotoPay, ...modal }: PayWaySheetProps) {
  // This state sits outside renderContent, so it outlives the closing of the sheet for as long as
  // PayWaySheet itself stays mounted. A new mount starts with Alipay again.
  const [chosen, setChosen] = useState<PayWay>(PayWay.PayWay_AliPay);
  return (
    <ModalBase
      {...modal}
      contentPosition={styles.bottom}
      renderContent={({ dismiss }) => (
        <Sheet>
          <Section>
            <Row title="需支付:" value={`¥${shortYuan(money)}`} valueStyle={styles.amount} />
            <Row title="选择支付方式" titleStyle={TextStyles.detail} />
            {ways.map(({ way, name, picture }) => (
              <RadioRow
                key={way}
                isChosen={way === chosen}
                onChoose={() => setChosen(way)}
                title={name}
                icon={ImageRoots.MINE_ICON + picture}
                iconSize={30}
              >
                <Image source={radio(way === chosen)} style={styles.radio} />
              </RadioRow>
            ))}
          </Section>
          <View style={styles.foot}>
            <Button
              size="wide"
              name="立即支付"
              onPress={() => dismiss(() => gotoPay(chosen, order_id))}
            />
          </View>
        </Sheet>
      )}
    />
  );
}

const styles = StyleSheet.create({
  bottom: { alignItems: 'stretch', justifyContent: 'flex-end' },
  amount: { ...TextStyles.price, fontSize: 20 },
  radio: { width: 22, height: 22 },
  foot: { paddingHorizontal: 15 },
});
