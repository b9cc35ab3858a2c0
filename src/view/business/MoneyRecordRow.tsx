/*
 * Lays out one money record as a row: name, order number and time stacked on the left, the amount
 * on the right with whatever the caller nests under it. It keeps no state and loads nothing.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { TextStyles } from '@/widget/theme';
import { ZText } from '@/widget/ZText';

interface MoneyRecordRowProps {
  name: string;
  orderNumber: string;
  time: string;
  /**
   * Shown as given, so the caller formats it first, as `WithdrawList` does with `yuan`.
   */
  amount: string;
  /** Stands below the amount. */
  children?: ReactNode;
}

/** A bill or a withdrawal of the merchant. */
export const MoneyRecordRow = (record: MoneyRecordRowProps) => (
  <View style={styles.row}>
    <View style={styles.texts}>
      <ZText style={TextStyles.body}>{record.name}</ZText>
      <ZText style={TextStyles.note}>订单号:{record.orderNumber}</ZText>
      <ZText style={TextStyles.note}>{record.time}</ZText>
    </View>
    <View style={styles.end}>
      <ZText style={TextStyles.heading}>{record.amount}</ZText>
      {record.children}
    </View>
  </View>
);

/**
 * `texts` takes the free width, which pushes `end` to the right edge.
 */
const styles = StyleSheet.create({
  row: { paddingHorizontal: 15, paddingVertical: 12, flexDirection: 'row', alignItems: 'center' },
  texts: { flex: 1, rowGap: 5 },
  end: { alignItems: 'flex-end', rowGap: 6 },
});
