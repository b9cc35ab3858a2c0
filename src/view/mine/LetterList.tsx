/*
 * Flattens the names into one array in which each letter's heading comes before its names, and
 * lets a press on the letter index jump to a heading. The same array is drawn and searched, so an
 * index found in it is the one to scroll to. The fixed row height lets the list reach rows it has
 * not yet drawn.
 */
import { useMemo, useRef } from 'react';
import { FlatList, StyleSheet } from 'react-native';
import { letterSections } from '@/core/letters';
import { LetterIndex } from '@/widget/list/LetterIndex';
import { PageContainer } from '@/widget/page/PageContainer';
import { Colors, TextStyles } from '@/widget/theme';
import { ZText } from '@/widget/ZText';

/** Of headings and rows alike, so that an entry's place follows from its index. */
const height = 30;

/** Names under their letters, with the letters at the side to jump by. */
export function LetterList({ names, prefix = '' }: { names: string[]; prefix?: string }) {
  const list = useRef<FlatList>(null);
  // The prefix joins only the shown text, after grouping, so names are sorted under letters by
  // their bare form.
  const entries = useMemo(
    () =>
      letterSections(names, String).flatMap(({ key, data }) => [
        { text: key, isHeading: true },
        ...data.map((name) => ({ text: prefix + name, isHeading: false })),
      ]),
    [names, prefix],
  );

  function jumpTo(letter: string) {
    // With no entries the fallback index below would be -1, which `scrollToIndex` rejects.
    if (entries.length === 0) return;
    // Takes the first heading not below the letter: with headings A, C and F, B goes to C, and Z
    // goes to the last entry.
    const at = entries.findIndex(({ text, isHeading }) => isHeading && text >= letter);
    list.current?.scrollToIndex({ index: at < 0 ? entries.length - 1 : at, animated: false });
  }

  return (
    <PageContainer>
      <FlatList
        ref={list}
        data={entries}
        initialNumToRender={30}
        getItemLayout={(_, index) => ({ index, length: height, offset: index * height })}
        renderItem={({ item }) => (
          <ZText style={[styles.row, item.isHeading && styles.heading]} numberOfLines={1}>
            {item.text}
          </ZText>
        )}
      />
      <LetterIndex onPress={jumpTo} />
    </PageContainer>
  );
}

const styles = StyleSheet.create({
  row: { ...TextStyles.body, height, lineHeight: height, paddingHorizontal: 15 },
  heading: { ...TextStyles.detail, backgroundColor: Colors.ground },
});
