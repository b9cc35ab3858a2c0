/*
 * Lays the emoticons out in pages of three rows with seven keys each, and reports presses by code.
 * The pages are computed once, when the module loads; rendering only maps them to keys.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { EmoticonMap } from '@/core/emoticonMap';
import { Pager } from '@/widget/Pager';
import { ZText } from '@/widget/ZText';

interface EmojiPanelProps {
  handleEmojiClick: (code: string) => void;
  handleEmojiCancel: () => void;
}

const keysInRow = 7;
const rowsOnPage = 3;
/**
 * It stands among the codes as a key of its own, so no emoticon may have this code.
 */
const deleteKey = 'delete';

const codes = Object.keys(EmoticonMap);
/**
 * 7 * 3 - 1 = 20: the first page takes codes 0 to 19, and the delete key fills its last cell. With
 * 40 codes the second page is full in the same way.
 */
const lastOfFirstPage = keysInRow * rowsOnPage - 1;
const keys = [
  ...codes.slice(0, lastOfFirstPage),
  deleteKey,
  ...codes.slice(lastOfFirstPage),
  deleteKey,
];

/**
 * The last group may be shorter. 42 keys in sevens give 6 rows, and those in threes give 2 pages.
 */
const inGroups = <T,>(items: T[], size: number) =>
  Array.from({ length: Math.ceil(items.length / size) }, (_, at) =>
    items.slice(at * size, (at + 1) * size),
  );

const pages = inGroups(inGroups(keys, keysInRow), rowsOnPage);

export function EmojiPanel({ handleEmojiClick, handleEmojiCancel }: EmojiPanelProps) {
  const key = (code: string) =>
    code === deleteKey ? (
      <Pressable
        key={code}
        role="button"
        accessibilityLabel="删除"
        style={styles.key}
        onPress={handleEmojiCancel}
      >
        <ZText style={styles.glyph}>⬅️</ZText>
      </Pressable>
    ) : (
      <Pressable key={code} role="button" style={styles.key} onPress={() => handleEmojiClick(code)}>
        <ZText style={styles.glyph}>{EmoticonMap[code]}</ZText>
      </Pressable>
    );

  return (
    <Pager
      hasDots
      pages={pages.map((rows) => (
        <View key={rows[0]?.[0]} style={styles.page}>
          {rows.map((row) => (
            <View key={row[0]} style={styles.row}>
              {row.map(key)}
            </View>
          ))}
        </View>
      ))}
    />
  );
}

/**
 * Rows are packed to the right, so a short last row still has its delete key at the right edge.
 */
const styles = StyleSheet.create({
  page: { paddingHorizontal: 10, paddingVertical: 6, rowGap: 4 },
  row: { flexDirection: 'row', justifyContent: 'flex-end' },
  key: { width: `${100 / keysInRow}%`, height: 46, alignItems: 'center', justifyContent: 'center' },
  glyph: { fontSize: 30, lineHeight: 40 },
});
