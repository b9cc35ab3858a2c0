import { memo, type ReactNode, useDeferredValue, useMemo, useState } from 'react';
import { FlatList, ScrollView, StyleSheet, View } from 'react-native';

import { letterSections, nameMatches } from '../core/letters';
import { Avatar } from './Avatar';
import { CheckBox } from './CheckBox';
import { PressRow } from './PressRow';
import { SearchBar } from './SearchBar';
import { ZText } from './ZText';

export interface PersonView {
  id: string;
  name: string;
  /** A picture's id or address. */
  picture: string;
  /** Stands after the name. */
  note?: string;
  /** The name that decides the letter, where it is another one. */
  filedUnder?: string;
}

interface PeopleListProps<Row> {
  rows: Row[];
  /** What the list shows of a row. Keep the function the same between renders. */
  person: (row: Row) => PersonView;
  /** Rows in their own order instead of under letters. */
  isFlat?: boolean;
  /** Stands above the people while nothing is searched. */
  header?: ReactNode;
  /** Heads the found people. */
  searchCaption?: string;
  emptyText?: string;
  onPress?: (row: Row, isSearching: boolean) => void;
  /** What stands at a row's end: a button, a switch, a mark. */
  right?: (row: Row) => ReactNode;
  /** The ids of the chosen people: each row gets a check box. */
  selected?: string[];
  onSelect?: (row: Row, isSelected: boolean) => void;
  /** Rows that cannot be chosen. */
  isFixed?: (row: Row) => boolean;
}

type Entry<Row> = { key: string; heading: string } | { key: string; row: Row; view: PersonView };

const rowHeight = 64;
const headingHeight = 26;
const heightOf = (entry: Entry<unknown>) => ('heading' in entry ? headingHeight : rowHeight);

/** People with a search field, under the letters of their names, to open or to choose from. */
export function PeopleList<Row>(props: PeopleListProps<Row>) {
  const { rows, person, isFlat, header, searchCaption, emptyText, selected } = props;
  const [typed, setTyped] = useState('');
  const [headerHeight, setHeaderHeight] = useState(0);
  const text = useDeferredValue(typed.trim());

  const people = useMemo(() => rows.map((row) => ({ row, view: person(row) })), [rows, person]);
  const listed = useMemo(() => entriesOf(people, isFlat), [people, isFlat]);
  const found = useMemo(() => {
    if (!text) return undefined;
    const hits = people.filter(({ view }) => nameMatches(view.name, text));
    return [
      ...(searchCaption ? [{ key: 'caption', heading: searchCaption }] : []),
      ...hits.map((hit) => ({ ...hit, key: hit.view.id })),
    ];
  }, [people, text, searchCaption]);

  const entries: Entry<Row>[] = found ?? listed;
  const offsets = useMemo(() => {
    let offset = 0;
    return entries.map((entry) => {
      const start = offset;
      offset += heightOf(entry);
      return start;
    });
  }, [entries]);
  const top = found ? 0 : headerHeight;

  const chosen = people.filter(({ view }) => selected?.includes(view.id));
  const isEmpty = found ? !found.some((entry) => 'row' in entry) : people.length === 0;
  const noOne = found ? '没有找到相关的人' : emptyText;

  return (
    <View style={styles.page}>
      <SearchBar value={typed} onChangeText={setTyped} before={chosenPictures(chosen)} />
      <FlatList
        data={entries}
        keyExtractor={(entry) => entry.key}
        keyboardShouldPersistTaps="handled"
        initialNumToRender={14}
        windowSize={11}
        ListHeaderComponent={
          found || !header ? null : (
            <View onLayout={(event) => setHeaderHeight(event.nativeEvent.layout.height)}>
              {header}
            </View>
          )
        }
        ListFooterComponent={isEmpty && noOne ? <ZText style={styles.empty}>{noOne}</ZText> : null}
        getItemLayout={(data, index) => ({
          index,
          offset: top + (offsets[index] ?? 0),
          length: data?.[index] ? heightOf(data[index]) : rowHeight,
        })}
        renderItem={({ item }) =>
          'heading' in item ? (
            <ZText style={styles.heading}>{item.heading}</ZText>
          ) : (
            <PersonRow
              {...item.view}
              onPress={props.onPress && (() => props.onPress?.(item.row, found !== undefined))}
              right={props.right?.(item.row)}
              isSelected={selected?.includes(item.view.id)}
              isFixed={props.isFixed?.(item.row)}
              onSelect={(isSelected) => props.onSelect?.(item.row, isSelected)}
            />
          )
        }
      />
    </View>
  );
}

function entriesOf<Row>(people: { row: Row; view: PersonView }[], isFlat = false): Entry<Row>[] {
  const withKey = (one: { row: Row; view: PersonView }) => ({ ...one, key: one.view.id });
  if (isFlat) return people.map(withKey);
  const sections = letterSections(people, ({ view }) => view.filedUnder ?? view.name);
  return sections.flatMap(({ key, data }) => [
    { key: `letter ${key}`, heading: key },
    ...data.map(withKey),
  ]);
}

function chosenPictures(chosen: { view: PersonView }[]): ReactNode {
  if (chosen.length === 0) return undefined;
  return (
    <ScrollView horizontal style={styles.chosen} contentContainerStyle={styles.chosenRow}>
      {chosen.map(({ view }) => (
        <Avatar key={view.id} picture={view.picture} size={26} />
      ))}
    </ScrollView>
  );
}

interface PersonRowProps extends PersonView {
  onPress?: () => void;
  right?: ReactNode;
  /** Left out where nobody is chosen. */
  isSelected?: boolean;
  isFixed?: boolean;
  onSelect?: (isSelected: boolean) => void;
}

/** One person in a list: picture, name, and what can be done with them. */
export const PersonRow = memo(function PersonRow(props: PersonRowProps) {
  const { name, picture, note, right, isSelected, isFixed, onSelect } = props;
  const isChoice = isSelected !== undefined;
  const press = props.onPress ?? (isChoice && !isFixed ? () => onSelect?.(!isSelected) : undefined);
  return (
    <PressRow onPress={press} holdsControl={isChoice || right !== undefined} style={styles.row}>
      <Avatar picture={picture} size={44} />
      <ZText style={styles.name} numberOfLines={1}>
        {name}
        {note ? <ZText style={styles.note}>{note}</ZText> : null}
      </ZText>
      {right}
      {isChoice ? (
        <CheckBox
          label={`选择${name}`}
          isChoice={isSelected || isFixed}
          canNotClicked={isFixed}
          onValueChange={(value) => onSelect?.(value)}
          style={isFixed && styles.fixed}
        />
      ) : null}
    </PressRow>
  );
});

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: '#fff' },
  heading: {
    height: headingHeight,
    lineHeight: headingHeight,
    paddingHorizontal: 15,
    fontSize: 13,
    color: '#888',
    backgroundColor: '#f5f5f7',
  },
  row: {
    height: rowHeight,
    paddingHorizontal: 15,
    columnGap: 12,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: '#eee',
  },
  name: { flex: 1, fontSize: 16 },
  note: { fontSize: 13, color: '#999' },
  fixed: { opacity: 0.4 },
  empty: { marginTop: 60, textAlign: 'center', fontSize: 15, color: '#999' },
  chosen: { flexGrow: 0, maxWidth: '65%' },
  chosenRow: { columnGap: 4, alignItems: 'center' },
});
