import { Children, Fragment, isValidElement, type ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { Colors, TextStyles } from '../theme';
import { ZSplitLine } from '../ZSplitLine';
import { ZText } from '../ZText';

interface SectionProps {
  /** Stands above the block, on the page's grey. */
  title?: string;
  /** Stands below it. */
  note?: string;
  /** Of the white block. */
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** A white block on a grey page, for anything but rows. */
export const Block = ({ title, note, style, children }: SectionProps) => (
  <View style={styles.place}>
    {title ? <ZText style={styles.title}>{title}</ZText> : null}
    <View style={[styles.block, style]}>{children}</View>
    {note ? <ZText style={styles.note}>{note}</ZText> : null}
  </View>
);

/** A white block of rows with a line between each two. Without rows it is not there. */
export function Section({ style, children, ...texts }: SectionProps) {
  const rows = rowsOf(children);
  if (rows.length === 0) return null;
  return (
    <Block {...texts} style={[styles.rows, style]}>
      {rows.map(({ key, row }, index) => (
        <Fragment key={key}>
          {index > 0 ? <ZSplitLine style={styles.line} /> : null}
          {row}
        </Fragment>
      ))}
    </Block>
  );
}

function rowsOf(children: ReactNode, path = ''): { key: string; row: ReactNode }[] {
  return Children.toArray(children).flatMap((row) => {
    if (!isValidElement<{ children?: ReactNode }>(row)) return [];
    const key = path + row.key;
    return row.type === Fragment ? rowsOf(row.props.children, key) : [{ key, row }];
  });
}

const styles = StyleSheet.create({
  place: { marginTop: 10 },
  title: { ...TextStyles.detail, paddingHorizontal: 15, paddingTop: 2, paddingBottom: 8 },
  note: { ...TextStyles.note, paddingHorizontal: 15, paddingTop: 8, lineHeight: 18 },
  block: { padding: 15, backgroundColor: Colors.surface },
  rows: { padding: 0 },
  line: { width: 'auto', marginLeft: 15 },
});
