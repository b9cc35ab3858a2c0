import { useState } from 'react';
import { Pressable, ScrollView, StyleSheet } from 'react-native';

import { Colors, TextStyles } from '../theme';
import { useNewest } from '../useNewest';
import { ZText } from '../ZText';
import { FormRow, type FormRowProps } from './FormRow';

/** What fits a text. An answer of nothing, like an exception, leaves the suggestions as they are. */
type Search<Item> = (text: string) => Promise<Item[] | undefined>;

/** Search as one types: only the answer for the latest text counts, and an empty text has none. */
export function useSuggestions<Item>(search: Search<Item>) {
  const [items, setItems] = useState<Item[]>([]);
  const begin = useNewest();

  async function suggest(text: string) {
    const isNewest = begin();
    if (!text) return setItems([]);
    const found = await search(text).catch((error) => void console.warn('搜索失败：', error));
    if (found && isNewest()) setItems(found);
  }
  return { items, suggest, clear: () => void suggest('') };
}

interface SuggestionRowProps<Item> extends FormRowProps {
  search: Search<Item>;
  /** Searched for when the field is entered, and whenever it is emptied. */
  startText?: string;
  textOf: (item: Item) => string;
  /** Small print below a suggestion, as a shop's address. */
  detailOf?: (item: Item) => string;
  /** The owner takes over the text, and whatever else belongs to the item. */
  onChoose: (item: Item) => void;
}

/** A `FormRow` that offers, below itself, what fits the text so far. */
export function SuggestionRow<Item>(props: SuggestionRowProps<Item>) {
  const { search, startText = '', textOf, detailOf, onChoose, onChangeText, ...row } = props;
  const { items, suggest, clear } = useSuggestions(search);

  const change = (text: string) => {
    onChangeText?.(text);
    void suggest(text || startText);
  };
  const choose = (item: Item) => {
    clear();
    onChoose(item);
  };

  return (
    <>
      <FormRow
        autoComplete="off"
        onFocus={() => startText && suggest(startText)}
        {...row}
        onChangeText={change}
      />
      {items.length > 0 ? (
        <ScrollView nestedScrollEnabled keyboardShouldPersistTaps="handled" style={styles.list}>
          {items.map((item, index) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: two branches of a shop have one name
            <Pressable key={index} role="button" style={styles.item} onPress={() => choose(item)}>
              <ZText numberOfLines={1} style={TextStyles.body}>
                {textOf(item)}
              </ZText>
              {detailOf ? (
                <ZText numberOfLines={1} style={TextStyles.note}>
                  {detailOf(item)}
                </ZText>
              ) : null}
            </Pressable>
          ))}
        </ScrollView>
      ) : null}
    </>
  );
}

const styles = StyleSheet.create({
  list: { maxHeight: 220, flexGrow: 0, backgroundColor: Colors.brandTint },
  item: {
    minHeight: 44,
    paddingHorizontal: 15,
    paddingVertical: 6,
    justifyContent: 'center',
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: Colors.line,
  },
});
