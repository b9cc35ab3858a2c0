/*
 * Draws a titled, scrolling page from a list of blocks. The title goes to the header, and each
 * block is drawn by its shape: a string as a paragraph, an object by the property it carries. Keys
 * are made from content, so equal blocks on one page, equal points in one list or equal rows in
 * one table would clash.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { Colors, TextStyles } from '../theme';
import { ZText } from '../ZText';
import { PageContainer } from './PageContainer';
import { useHeader } from './useHeader';

/**
 * Shares are flex weights: [1, 2] gives the first column a third of the width and the second two
 * thirds. A column without a share counts as 1.
 */
interface Table {
  /** The first row holds the heads. */
  table: readonly (readonly string[])[];
  /** The columns' shares of the width; without them all are alike. */
  shares?: readonly number[];
}

/** A paragraph, a heading, numbered points or a table. */
export type TextBlock = string | { heading: string } | { points: readonly string[] } | Table;

/** A whole screen that is only read. */
export function TextPage({ title, blocks }: { title: string; blocks: readonly TextBlock[] }) {
  useHeader({ title });
  return (
    <PageContainer>
      <ScrollView contentContainerStyle={styles.page}>
        {blocks.map((block) => (
          <Block key={JSON.stringify(block)} block={block} />
        ))}
      </ScrollView>
    </PageContainer>
  );
}

function Block({ block }: { block: TextBlock }) {
  // Strings must go first, because `in` throws on a plain string.
  if (typeof block === 'string') return <ZText style={styles.text}>{block}</ZText>;
  if ('table' in block) return <Grid {...block} />;
  if ('heading' in block) {
    return (
      <ZText role="heading" style={styles.heading}>
        {block.heading}
      </ZText>
    );
  }
  // Only points are left here. Numbers count from 1, while `at` starts at 0.
  return block.points.map((point, at) => (
    <View key={point} style={styles.line}>
      <ZText style={[styles.text, styles.number]}>{at + 1}.</ZText>
      <ZText style={[styles.text, styles.point]}>{point}</ZText>
    </View>
  ));
}

/**
 * The table draws its top and left border and each cell its right and bottom one, so neighbouring
 * cells share a single line.
 */
const Grid = ({ table, shares }: Table) => (
  <View role="table" style={styles.table}>
    {table.map((cells, row) => (
      <View key={cells.join()} role="row" style={[styles.line, row === 0 && styles.heads]}>
        {cells.map((cell, column) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: a cell is its column
          <View key={column} role="cell" style={[styles.cell, { flex: shares?.[column] ?? 1 }]}>
            <ZText style={styles.cellText}>{cell}</ZText>
          </View>
        ))}
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  page: { padding: 20, rowGap: 12 },
  text: { ...TextStyles.body, lineHeight: 25 },
  heading: { ...TextStyles.heading, marginTop: 10 },
  line: { flexDirection: 'row' },
  number: { minWidth: 26 },
  point: { flex: 1 },
  table: { borderTopWidth: 1, borderLeftWidth: 1, borderColor: Colors.line },
  heads: { backgroundColor: Colors.brandTint },
  cell: {
    justifyContent: 'center',
    borderRightWidth: 1,
    borderBottomWidth: 1,
    borderColor: Colors.line,
  },
  cellText: { margin: 10, fontSize: 13, lineHeight: 19, textAlign: 'center' },
});
