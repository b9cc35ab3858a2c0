/*
 * Holds two dialogs around a seller's grab of an order: one that shows the order with its amounts
 * and terms, and one that offers ways to reach the buyer. Both wrap the same modal base, which
 * hands the shown value to renderContent. That value can be undefined, and each dialog deals with
 * it in its own way.
 */
import { StyleSheet, View } from 'react-native';
import { fenPerYuan } from '@/core/money';
import { showAlert } from '@/platform/alert';
import { dial } from '@/platform/openAddress';
import { Button } from '@/widget/Button';
import { DialogBox } from '@/widget/dialog/DialogBox';
import { ModalBase, type ModalProps } from '@/widget/dialog/ModalBase';
import { Row } from '@/widget/row/Row';
import { Colors, TextStyles } from '@/widget/theme';
import { ZText } from '@/widget/ZText';

/** A wish to be paid for, which the quickest seller gets. Amounts are in fen. */
class RobOrderInfo {
  /**
   * The initial values also serve as the order drawn when none was given: amounts of ￥0, empty
   * texts and a disabled button.
   */
  order_amount = 0;
  expected_pay = 0;
  effective_time = '';
  remark = '';
  shop_name = '';
  /**
   * The button can be pressed only while this is true.
   */
  can_rob = false;
}

/**
 * One line of the order, with room for two lines of value so that a longer remark can wrap.
 */
const TitleContextRow = ({ title, context }: { title: string; context: string }) => (
  <Row title={title} value={context} valueLines={2} style={styles.row} />
);

/** Offers an order to a seller. No server hands out such an order or takes the grab. */
export const SellerRobDialog = (modal: ModalProps<RobOrderInfo>) => (
  <ModalBase<RobOrderInfo>
    {...modal}
    showAnimationType="timing"
    renderContent={(_, order = new RobOrderInfo()) => (
      <View style={styles.box}>
        <ZText style={styles.heading}>代付订单</ZText>
        <TitleContextRow title="订单总金额" context={`￥${order.order_amount / fenPerYuan}`} />
        <TitleContextRow title="预计需付" context={`￥${order.expected_pay / fenPerYuan}`} />
        <TitleContextRow title="此单时效" context={order.effective_time} />
        <TitleContextRow title="备注" context={order.remark} />
        <TitleContextRow title="商品名称" context={order.shop_name} />
        <Button size="wide" name="抢单" disabled={!order.can_rob} onPress={() => {}} />
      </View>
    )}
  />
);

/**
 * The phone number is what the dial button uses.
 */
interface Buyer {
  buyerId: string;
  buyerPhone: string;
}

/** Follows a grab that has succeeded. */
export const ContactBuyerDialog = (modal: ModalProps<Buyer>) => (
  <ModalBase<Buyer>
    {...modal}
    showAnimationType="timing"
    renderContent={({ dismiss }, buyer) => (
      <DialogBox
        buttons={[
          { text: '私聊', onPress: () => dismiss(() => showAlert('内部根据ID联系买家')) },
          {
            text: '拨打电话',
            // Dialling is handed to dismiss as a callback instead of being run at once. Without a
            // buyer the dialog is dismissed and nothing is dialled.
            onPress: () => dismiss(() => buyer && void dial(buyer.buyerPhone)),
          },
        ]}
      >
        <ZText style={styles.heading}>恭喜您成功抢到该单,请及时联系</ZText>
      </DialogBox>
    )}
  />
);

/**
 * The rows drop their own padding, as the box already has 15 on each side.
 */
const styles = StyleSheet.create({
  box: { width: 307, padding: 15, borderRadius: 6, backgroundColor: Colors.surface },
  heading: { ...TextStyles.heading, marginVertical: 8, textAlign: 'center' },
  row: { minHeight: 36, paddingHorizontal: 0, paddingVertical: 0 },
});
