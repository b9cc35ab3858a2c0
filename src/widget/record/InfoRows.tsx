import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { SelectableText } from '../SelectableText';
import { Colors, TextStyles } from '../theme';
import { ZText } from '../ZText';

export type InfoRow = readonly [label: string, value: ReactNode, style?: StyleProp<TextStyle>];

interface InfoRowsProps {
  /** A row that does not apply is left out by its condition: `isPaid && ['付款时间', time]`. */
  rows: readonly (InfoRow | false | '' | 0 | null | undefined)[];
  title?: string;
  /** The values begin in a column this far from the left. Without it they end at the right edge. */
  labelWidth?: number;
  /** Parts the rows by thin lines. */
  hasLines?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** A white block of facts, each a label and its value. Long values wrap; texts can be copied. */
export function InfoRows({ rows, title, labelWidth, hasLines, style }: InfoRowsProps) {
  const valueStyle = [styles.value, labelWidth === undefined && styles.atRight];
  return (
    <View style={[styles.block, !hasLines && styles.padded, style]}>
      {title ? (
        <ZText role="heading" style={styles.title}>
          {title}
        </ZText>
      ) : null}
      {rows
        .filter((row) => !!row)
        .map(([label, value, look], at) => (
          <View
            // biome-ignore lint/suspicious/noArrayIndexKey: labels may repeat
            key={at}
            style={[styles.row, hasLines && styles.roomy, hasLines && at > 0 && styles.lined]}
          >
            <ZText style={[styles.label, { width: labelWidth }]}>{label}</ZText>
            {typeof value === 'object' ? (
              <View style={[styles.custom, labelWidth === undefined && styles.customAtRight]}>
                {value}
              </View>
            ) : (
              <SelectableText style={[valueStyle, look]}>{value}</SelectableText>
            )}
          </View>
        ))}
    </View>
  );
}

const styles = StyleSheet.create({
  block: { paddingHorizontal: 15, backgroundColor: Colors.surface },
  padded: { paddingVertical: 8 },
  title: { ...TextStyles.body, fontWeight: '600', paddingVertical: 10 },
  row: { flexDirection: 'row', columnGap: 15, paddingVertical: 6 },
  roomy: { paddingVertical: 13 },
  lined: { borderTopWidth: StyleSheet.hairlineWidth, borderColor: Colors.line },
  label: {
    ...TextStyles.body,
    flexShrink: 0,
    maxWidth: '60%',
    lineHeight: 22,
    color: Colors.muted,
  },
  value: { ...TextStyles.body, flex: 1, minWidth: 0, lineHeight: 22 },
  atRight: { textAlign: 'right' },
  custom: { flex: 1, alignItems: 'flex-start' },
  customAtRight: { alignItems: 'flex-end' },
});
