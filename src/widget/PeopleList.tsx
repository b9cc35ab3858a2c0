import { type ReactNode, useDeferredValue, useMemo, useRef, useState } from 'react';
import { FlatList, ScrollView, StyleSheet, View } from 'react-native';

import { letterSections, nameMatches } from '../core/letters';
import { Avatar } from './Avatar';
import { LetterIndex } from './LetterIndex';
import { PersonRow, type PersonView, personRowHeight } from './PersonRow';
import { RefreshState, type RefreshStateValue } from './RefreshState';
import { SearchBar } from './SearchBar';
import { useSingleTap } from './useSingleTap';
import { ZText } from './ZText';

export interface ListedPerson extends PersonView {
  /** The name that decides the letter, where it is another one. */
  filedUnder?: string;
  /** Beside the name, a search finds the person by it, as by a phone number. */
  alsoFoundBy?: string;
}

interface PeopleListProps<Row> {
  rows: Row[];
  /** What the list shows of a row. Keep the function the same between renders. */
  person: (row: Row) => ListedPerson;
  /** Rows in their own order instead of under letters. */
  isFlat?: boolean;
  /** Letters at the side that lead to their rows. */
  hasIndex?: boolean;
  /** Stands above the people while nothing is searched. */
  header?: ReactNode;
  searchHint?: string;
  /** Opens ready to search. */
  autoFocus?: boolean;
  /** Heads the found people. */
  searchCaption?: string;
  /** Found people show picture and name only. */
  hasPlainHits?: boolean;
  emptyText?: string;
  /** Where the loading of the rows stands: until it has ended, nobody says that there are none. */
  refreshState?: RefreshStateValue;
  /** Offered when the rows could not be loaded. */
  onReload?: () => void;
  /** While what it answers is not settled, further taps do nothing. */
  onPress?: (row: Row, isSearching: boolean) => unknown;
  /** What stands at a row's end: a button, a switch, a mark. */
  right?: (row: Row, isSearching: boolean) => ReactNode;
  /** The ids of the chosen people: each row gets a check box. */
  selected?: string[];
  /** When the search bar shows who is chosen; never when left out. */
  showsChosen?: 'always' | 'untilSearch';
  onSelect?: (row: Row, isSelected: boolean) => void;
  /** Rows that cannot be chosen. */
  isFixed?: (row: Row) => boolean;
}

type Person<Row> = { key: string; row: Row; view: ListedPerson };
type Entry<Row> = { key: string; heading: string } | Person<Row>;

const headingHeight = 26;
const heightOf = (entry: Entry<unknown>) =>
  'heading' in entry ? headingHeight : personRowHeight(entry.view);

/** People with a search field, under the letters of their names, to open or to choose from. */
export function PeopleList<Row>(props: PeopleListProps<Row>) {
  const { rows, person, isFlat, header, searchCaption, hasPlainHits, selected, showsChosen } =
    props;
  const [typed, setTyped] = useState('');
  const [headerHeight, setHeaderHeight] = useState(0);
  const list = useRef<FlatList<Entry<Row>>>(null);
  const tap = useSingleTap();
  const text = useDeferredValue(typed.trim());

  const people = useMemo(
    () =>
      rows.map((row) => {
        const view = person(row);
        return { key: view.id, row, view };
      }),
    [rows, person],
  );
  const listed = useMemo(() => entriesOf(people, isFlat), [people, isFlat]);
  const found = useMemo(() => {
    if (!text) return undefined;
    const hits = people.filter(({ view }) => isFoundBy(view, text));
    return [
      ...(searchCaption ? [{ key: 'caption', heading: searchCaption }] : []),
      ...(hasPlainHits ? hits.map(plain) : hits),
    ];
  }, [people, text, searchCaption, hasPlainHits]);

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

  /** To the first rows that stand under the letter or a later one. */
  const jump = (letter: string) => {
    const at = entries.findIndex((entry) => 'heading' in entry && entry.heading >= letter);
    if (at < 0) list.current?.scrollToEnd({ animated: false });
    else list.current?.scrollToOffset({ offset: top + (offsets[at] ?? 0), animated: false });
  };

  /** The chosen people, in the order of choosing; nothing leaves the place to the magnifier. */
  const beforeSearch = () => {
    const chosen = selected?.flatMap((id) => people.find(({ key }) => key === id) ?? []) ?? [];
    const isShown = chosen.length > 0 && (showsChosen === 'always' || !typed);
    if (isShown) return <Chosen people={chosen.map(({ view }) => view)} />;
    return typed ? false : undefined;
  };

  const isEmpty = !entries.some((entry) => 'row' in entry);
  const right = found && hasPlainHits ? undefined : props.right;

  return (
    <View style={styles.page}>
      <SearchBar
        value={typed}
        onChangeText={setTyped}
        placeholder={props.searchHint}
        autoFocus={props.autoFocus}
        before={showsChosen && beforeSearch()}
      />
      <View style={styles.body}>
        <FlatList
          ref={list}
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
          ListFooterComponent={isEmpty ? <NoOne {...props} isSearching={!!found} /> : null}
          getItemLayout={(data, index) => ({
            index,
            offset: top + (offsets[index] ?? 0),
            length: data?.[index] ? heightOf(data[index]) : 0,
          })}
          renderItem={({ item }) =>
            'heading' in item ? (
              <ZText style={styles.heading}>{item.heading}</ZText>
            ) : (
              <PersonRow
                {...item.view}
                onPress={props.onPress && (() => tap(() => props.onPress?.(item.row, !!found)))}
                right={right?.(item.row, !!found)}
                isSelected={selected?.includes(item.view.id)}
                isFixed={props.isFixed?.(item.row)}
                onSelect={(isSelected) => props.onSelect?.(item.row, isSelected)}
              />
            )
          }
        />
        {props.hasIndex && !found && listed.length > 0 ? <LetterIndex onPress={jump} /> : null}
      </View>
    </View>
  );
}

function entriesOf<Row>(people: Person<Row>[], isFlat = false): Entry<Row>[] {
  if (isFlat) return people;
  const sections = letterSections(people, ({ view }) => view.filedUnder ?? view.name);
  return sections.flatMap(({ key, data }) => [{ key: `letter ${key}`, heading: key }, ...data]);
}

const isFoundBy = ({ name, alsoFoundBy }: ListedPerson, text: string) =>
  nameMatches(name, text) || alsoFoundBy?.includes(text);

const plain = <Row,>({ key, row, view: { id, name, picture } }: Person<Row>): Person<Row> => ({
  key,
  row,
  view: { id, name, picture },
});

interface NoOneProps
  extends Pick<PeopleListProps<never>, 'emptyText' | 'refreshState' | 'onReload'> {
  isSearching: boolean;
}

function NoOne({ emptyText, refreshState, onReload, isSearching }: NoOneProps) {
  if (refreshState === RefreshState.HeaderRefreshing) return null;
  if (refreshState === RefreshState.Failure) {
    return (
      <ZText role="button" style={styles.empty} onPress={onReload}>
        点击重新加载
      </ZText>
    );
  }
  const text = isSearching ? '没有找到相关的人' : emptyText;
  return text ? <ZText style={styles.empty}>{text}</ZText> : null;
}

const Chosen = ({ people }: { people: PersonView[] }) => (
  <ScrollView horizontal style={styles.chosen} contentContainerStyle={styles.chosenRow}>
    {people.map(({ id, picture }) => (
      <Avatar key={id} picture={picture} size={16} />
    ))}
  </ScrollView>
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: '#fff' },
  body: { flex: 1, flexDirection: 'row' },
  heading: {
    height: headingHeight,
    lineHeight: headingHeight,
    paddingHorizontal: 15,
    fontSize: 13,
    color: '#888',
    backgroundColor: '#f5f5f7',
  },
  empty: { marginTop: 60, textAlign: 'center', fontSize: 15, color: '#999' },
  chosen: { flexGrow: 0, maxWidth: '65%' },
  chosenRow: { columnGap: 4, alignItems: 'center' },
});
