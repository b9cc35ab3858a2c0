/*
 * Holds two dialogs that a merchant page can open: a bottom sheet with the details of a chosen
 * tag, and a centred card with three input rows. The parent owns the visibility of both; a dialog
 * asks to be closed by calling `closeModal(false)` and disappears when `show` comes back false.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { showAlert } from '@/platform/alert';
import { Button } from '@/widget/Button';
import { BottomPopDialog } from '@/widget/dialog/BottomPopDialog';
import { ModalBase } from '@/widget/dialog/ModalBase';
import { Sheet } from '@/widget/dialog/Sheet';
import { FormRow } from '@/widget/form/FormRow';
import { Colors, TextStyles } from '@/widget/theme';
import { ZText } from '@/widget/ZText';

export interface MerchantTag {
  id: string;
  /** 0 a member card's discount, 1 a coupon, 2 a pooled bill. */
  type: number;
  name: string;
  detail: string;
}

interface DialogProps {
  show: boolean;
  /**
   * The parameter type admits nothing but false, so a dialog can close itself but cannot open
   * itself.
   */
  closeModal: (show: false) => void;
}

/**
 * `info` may be absent while no tag has been chosen; name and detail are then blank.
 */
export function MerchantPayDialog({
  show,
  closeModal,
  info,
}: DialogProps & { info?: MerchantTag }) {
  const close = () => closeModal(false);
  const sheet = (
    <Sheet>
      <View style={styles.sheet}>
        <ZText style={TextStyles.heading}>{info?.name}</ZText>
        <ZText style={TextStyles.body}>详细信息</ZText>
        <ZText style={TextStyles.detail}>{info?.detail}</ZText>
        <Button name="寻求代付" kind="outline" onPress={() => {}} />
        <Button name="有卡共享" kind="outline" onPress={() => {}} />
        <Button name="取消" kind="plain" onPress={close} />
      </View>
    </Sheet>
  );
  // Rendered even while hidden, unlike the share dialog, with `show` handed down; a press on the
  // dark area closes it just as the cancel button does.
  return <BottomPopDialog showModal={show} pressDarkArea={close} renderItem={sheet} />;
}

const fields = [
  ['店名', '请输入店铺名称'],
  ['您的订单号', '您的手牌号/包厢号/桌号'],
  ['您的预期金额是:', '请输入金额'],
];

export function MerchantShareDialog({ show, closeModal }: DialogProps) {
  // Leaving the tree while hidden means that the next opening mounts a new `ModalBase`, which
  // `startsOpen` then shows at once, with input rows that start afresh.
  if (!show) return null;
  const close = () => closeModal(false);
  // Asks the parent to close before raising the alert, so the card is already on its way out when
  // the message comes.
  const submit = () => {
    close();
    showAlert('提交成功');
  };
  return (
    <ModalBase
      startsOpen
      onCoverPress={close}
      onPressBack={close}
      renderContent={() => (
        <View style={styles.card}>
          <Pressable accessible={false} style={StyleSheet.absoluteFill} onPress={close} />
          {fields.map(([title, placeholder]) => (
            <FormRow key={title} {...{ title, placeholder }} />
          ))}
          <Button name="确定" style={styles.submit} onPress={submit} />
        </View>
      )}
    />
  );
}

const styles = StyleSheet.create({
  sheet: { padding: 15, rowGap: 12 },
  card: { width: 320, paddingVertical: 15, borderRadius: 8, backgroundColor: Colors.surface },
  submit: { marginTop: 10, alignSelf: 'center' },
});
