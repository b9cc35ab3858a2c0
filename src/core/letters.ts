import { pinyin } from 'pinyin-pro';

const initialsOf = new Map<string, string>();

/** The letters with which the syllables of a name begin: "王小明" is "wxm". */
export function initials(name: string): string {
  let known = initialsOf.get(name);
  if (known === undefined) {
    const syllables = pinyin(name, { pattern: 'first', toneType: 'none', type: 'array' });
    known = syllables.join('').toLowerCase();
    initialsOf.set(name, known);
  }
  return known;
}

export interface LetterSection<Row> {
  key: string;
  data: Row[];
}

/** Rows under the first letter of their names; what begins with no letter stands first, under "#". */
export function letterSections<Row>(rows: Row[], name: (row: Row) => string): LetterSection<Row>[] {
  const sections = new Map<string, { letters: string; row: Row }[]>();
  for (const row of rows) {
    const letters = initials(name(row).trim());
    const key = /^[a-z]/.test(letters) ? (letters[0] ?? '').toUpperCase() : '#';
    const section = sections.get(key);
    if (section) section.push({ letters, row });
    else sections.set(key, [{ letters, row }]);
  }
  return [...sections]
    .sort(([one], [other]) => (one < other ? -1 : 1))
    .map(([key, named]) => ({
      key,
      data: named
        .sort(
          (one, other) => Number(one.letters > other.letters) - Number(one.letters < other.letters),
        )
        .map(({ row }) => row),
    }));
}

/** Whether a name holds the typed text, as it is written or by its pinyin letters. */
export function nameMatches(name: string, text: string): boolean {
  const typed = text.trim();
  if (name.includes(typed) || name.toLowerCase().includes(typed.toLowerCase())) return true;
  return /^[a-z]+$/i.test(typed) && initials(name).includes(typed.toLowerCase());
}
