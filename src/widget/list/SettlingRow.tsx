import { type ComponentProps, useEffect, useState } from 'react';
import { type FlatListProps, StyleSheet, View } from 'react-native';

type CellProps<Row> = ComponentProps<NonNullable<FlatListProps<Row>['CellRendererComponent']>>;

interface SettlingRowProps<Row> extends Partial<CellProps<Row>> {
  item: Row;
  index: number;
}

/** In milliseconds: as long as a finger needs to follow what it sees. */
const settlingTime = 500;

/** The same for as long as it is the same row, whatever else changes in it. */
const idOf = (row: unknown) =>
  typeof row === 'object'
    ? Object.entries(row ?? {}).flatMap(([name, value]) =>
        /(^|_)id$|Id$/.test(name) ? String(value) : [],
      )
    : row;

/**
 * The place of a row in a list. A row that has slid in there takes no tap for a moment: the finger
 * on its way meant the one that stood there before.
 */
export function SettlingRow<Row>({ item, index, children, ...place }: SettlingRowProps<Row>) {
  const row = `${index} ${idOf(item)}`;
  const [settled, setSettled] = useState(row);
  useEffect(() => {
    if (settled === row) return;
    const timer = setTimeout(setSettled, settlingTime, row);
    return () => clearTimeout(timer);
  }, [settled, row]);
  return (
    <View {...place}>
      {children}
      {settled === row ? null : <View collapsable={false} style={StyleSheet.absoluteFill} />}
    </View>
  );
}
