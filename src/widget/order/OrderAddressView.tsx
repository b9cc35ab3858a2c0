/*
 * Shows the receiver's name and phone on one line and the address below, all as `SelectableText`.
 * It keeps no state: the three strings come from the caller as they are, and an empty name or
 * address leaves its label standing alone.
 */
import { StyleSheet, View } from 'react-native';

import { SelectableText } from '../SelectableText';
import { Colors, TextStyles } from '../theme';

interface OrderAddressViewProps {
  receiveName: string;
  receivePhone: string;
  receiveAddress: string;
}

/** Where an order's parcel goes. */
export const OrderAddressView = (props: OrderAddressViewProps) => (
  <View style={styles.block}>
    <View style={styles.line}>
      <SelectableText style={styles.name}>收货人：{props.receiveName}</SelectableText>
      <SelectableText style={TextStyles.body}>{props.receivePhone}</SelectableText>
    </View>
    <SelectableText style={styles.address}>收货地址：{props.receiveAddress}</SelectableText>
  </View>
);

const styles = StyleSheet.create({
  block: { padding: 15, rowGap: 8, backgroundColor: Colors.surface },
  line: { flexDirection: 'row', columnGap: 12 },
  name: { ...TextStyles.body, flex: 1 },
  address: { ...TextStyles.detail, lineHeight: 20 },
});
