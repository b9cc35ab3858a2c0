import { useState } from 'react';

/** The rows ticked in a `PeopleList`, in the order of ticking: `<PeopleList {...picked.list} />`. */
export function usePicked<Row>(idOf: (row: Row) => string) {
  const [rows, setRows] = useState<Row[]>([]);

  const onSelect = (row: Row, isSelected: boolean) =>
    setRows((now) => {
      const others = now.filter((other) => idOf(other) !== idOf(row));
      return isSelected ? [...others, row] : others;
    });

  const ids = rows.map(idOf);
  return { rows, ids, clear: () => setRows([]), list: { selected: ids, onSelect } };
}
