import { useDeferredValue, useMemo, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { SearchBar } from '../form/SearchBar';
import { Colors } from '../theme';
import { Avatar } from './Avatar';
import { type ListedPerson, PeopleRows, type PeopleRowsProps } from './PeopleRows';
import type { PersonView } from './PersonRow';

interface PeopleListProps<Row> extends Omit<PeopleRowsProps<Row>, 'people' | 'text'> {
  rows: Row[];
  /** What the list shows of a row. Keep the function the same between renders. */
  person: (row: Row) => ListedPerson;
  searchHint?: string;
  /** Opens ready to search. */
  autoFocus?: boolean;
  /** When the search bar shows who is chosen; never when left out. */
  showsChosen?: 'always' | 'untilSearch';
}

/** People with a search field, under the letters of their names, to open or to choose from. */
export function PeopleList<Row>(props: PeopleListProps<Row>) {
  const { rows, person, searchHint, autoFocus, showsChosen, ...list } = props;
  const [typed, setTyped] = useState('');
  // The field follows the fingers at once, a long list as soon as it can.
  const text = useDeferredValue(typed.trim());

  const people = useMemo(
    () =>
      rows.map((row) => {
        const view = person(row);
        return { key: view.id, row, view };
      }),
    [rows, person],
  );

  /** The chosen people, in the order of choosing; nothing leaves the place to the magnifier. */
  const beforeSearch = () => {
    const chosen = list.selected?.flatMap((id) => people.find(({ key }) => key === id) ?? []) ?? [];
    const isShown = chosen.length > 0 && (showsChosen === 'always' || !typed);
    if (isShown) return <Chosen people={chosen.map(({ view }) => view)} />;
    return typed ? false : undefined;
  };

  return (
    <View style={styles.page}>
      <SearchBar
        value={typed}
        onChangeText={setTyped}
        placeholder={searchHint}
        autoFocus={autoFocus}
        before={showsChosen && beforeSearch()}
      />
      <PeopleRows {...list} people={people} text={text} />
    </View>
  );
}

const Chosen = ({ people }: { people: PersonView[] }) => (
  <ScrollView horizontal style={styles.chosen} contentContainerStyle={styles.chosenRow}>
    {people.map(({ id, picture }) => (
      <Avatar key={id} picture={picture} size={16} />
    ))}
  </ScrollView>
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.surface },
  chosen: { flexGrow: 0, maxWidth: '65%' },
  chosenRow: { columnGap: 4, alignItems: 'center' },
});
