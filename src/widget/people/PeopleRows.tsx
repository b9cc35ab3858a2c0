import { memo, type ReactNode, useMemo, useRef, useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';

import { letterSections, nameMatches } from '@/core/letters';
import { LetterIndex } from '../list/LetterIndex';
import { ListLoading } from '../list/ListLoading';
import { ListNotice, LoadFailure } from '../list/ListNotice';
import { RefreshState, type RefreshStateValue } from '../list/RefreshState';
import { SectionHeading, sectionHeadingHeight } from '../list/SectionHeading';
import { SettlingCell, SettlingRows } from '../list/SettlingRow';
import { useSingleTap } from '../useSingleTap';
import { PersonRow, type PersonView, personRowHeight } from './PersonRow';

export interface ListedPerson extends PersonView {
  /** The name that decides the letter, where it is another one. */
  filedUnder?: string;
  /** Beside the name, a search finds the person by it, as by a phone number. */
  alsoFoundBy?: string;
}

type Person<Row> = { key: string; row: Row; view: ListedPerson };
type Entry<Row> = { key: string; heading: string } | Person<Row>;

export interface PeopleRowsProps<Row> {
  people: Person<Row>[];
  /** What is searched; nothing shows everybody. */
  text: string;
  /** Rows in their own order instead of under letters. */
  isFlat?: boolean;
  /** Letters at the side that lead to their rows. */
  hasIndex?: boolean;
  /** Stands above the people while nothing is searched. */
  header?: ReactNode;
  /** Heads the found people. */
  searchCaption?: string;
  /** Found people show picture and name only. */
  hasPlainHits?: boolean;
  /** Long second lines go on below. Not for lists with an index. */
  wrapsDetails?: boolean;
  emptyText?: string;
  /** Said when a search finds nobody. */
  notFoundText?: string;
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
  onSelect?: (row: Row, isSelected: boolean) => void;
  /** Rows that cannot be chosen. */
  isFixed?: (row: Row) => boolean;
}

const heightOf = (entry: Entry<unknown>, hasLetters?: boolean) =>
  'heading' in entry ? sectionHeadingHeight : personRowHeight(entry.view, hasLetters);

function Rows<Row>(props: PeopleRowsProps<Row>) {
  const { people, text, isFlat, header, searchCaption, hasPlainHits, wrapsDetails } = props;
  const [headerHeight, setHeaderHeight] = useState(0);
  const list = useRef<FlatList<Entry<Row>>>(null);
  const tap = useSingleTap();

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
  const hasLetters = props.hasIndex && !found && listed.length > 0;
  const offsets = useMemo(() => {
    let offset = 0;
    return entries.map((entry) => {
      const start = offset;
      offset += heightOf(entry, hasLetters);
      return start;
    });
  }, [entries, hasLetters]);
  const top = found ? 0 : headerHeight;

  /** To the first rows that stand under the letter or a later one. */
  const jump = (letter: string) => {
    const at = entries.findIndex((entry) => 'heading' in entry && entry.heading >= letter);
    if (at < 0) list.current?.scrollToEnd({ animated: false });
    else list.current?.scrollToOffset({ offset: top + (offsets[at] ?? 0), animated: false });
  };

  const placeOf = (data: ArrayLike<Entry<Row>> | null | undefined, index: number) => ({
    index,
    offset: top + (offsets[index] ?? 0),
    length: data?.[index] ? heightOf(data[index], hasLetters) : 0,
  });

  const isEmpty = !entries.some((entry) => 'row' in entry);
  const right = found && hasPlainHits ? undefined : props.right;

  return (
    <View style={styles.body}>
      <SettlingRows>
        <FlatList
          ref={list}
          data={entries}
          keyExtractor={(entry) => entry.key}
          keyboardShouldPersistTaps="handled"
          initialNumToRender={14}
          windowSize={11}
          CellRendererComponent={SettlingCell}
          ListHeaderComponent={
            found || !header ? null : (
              <View onLayout={(event) => setHeaderHeight(event.nativeEvent.layout.height)}>
                {header}
              </View>
            )
          }
          ListFooterComponent={isEmpty ? <NoOne {...props} /> : null}
          ListFooterComponentStyle={styles.filling}
          contentContainerStyle={isEmpty && styles.filling}
          getItemLayout={wrapsDetails ? undefined : placeOf}
          renderItem={({ item }) =>
            'heading' in item ? (
              <SectionHeading>{item.heading}</SectionHeading>
            ) : (
              <PersonRow
                {...item.view}
                wrapsDetail={wrapsDetails}
                isUnderLetters={hasLetters}
                onPress={props.onPress && (() => tap(() => props.onPress?.(item.row, !!found)))}
                right={right?.(item.row, !!found)}
                isSelected={props.selected?.includes(item.view.id)}
                isFixed={props.isFixed?.(item.row)}
                onSelect={(isSelected) => props.onSelect?.(item.row, isSelected)}
              />
            )
          }
        />
      </SettlingRows>
      {hasLetters ? <LetterIndex onPress={jump} /> : null}
    </View>
  );
}

/** The people of a `PeopleList`. Not drawn again for a letter typed above them. */
export const PeopleRows = memo(Rows) as typeof Rows;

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

/** Tells why there are no rows. */
function NoOne(props: Omit<PeopleRowsProps<never>, 'people'>) {
  const { text, emptyText, notFoundText = '没有找到相关的人', refreshState, onReload } = props;
  if (refreshState === RefreshState.HeaderRefreshing) return <ListLoading />;
  if (refreshState === RefreshState.Failure) {
    return <LoadFailure onRetry={() => onReload?.()} />;
  }
  const reason = text ? notFoundText : emptyText;
  return reason ? <ListNotice>{reason}</ListNotice> : null;
}

const styles = StyleSheet.create({
  body: { flex: 1 },
  filling: { flexGrow: 1 },
});
