const bySound = new Intl.Collator('zh-Hans-CN');

/** The characters with which each letter begins when all stand in the order of their sounds. */
const firsts = [...'阿八嚓哒婀发旮哈讥咔垃妈拿噢趴七蚺仨他挖夕丫匝'];
const letters = 'abcdefghjklmnopqrstwxyz';

/** Characters that sound otherwise where a name begins with them. */
const surnames: Record<string, string> = {
  单: 's',
  查: 'z',
  仇: 'q',
  解: 'x',
  覃: 'q',
  曾: 'z',
  翟: 'z',
};

const known = new Map<string, string>();

/** The letter with which a Chinese character's sound begins; others are as they are. */
function initial(character: string): string {
  if (!/[\u3400-\u9fff]/.test(character)) return character.toLowerCase();
  let letter = known.get(character);
  if (letter === undefined) {
    const next = firsts.findIndex((first) => bySound.compare(first, character) > 0);
    letter = letters[(next < 0 ? firsts.length : next) - 1] ?? 'a';
    known.set(character, letter);
  }
  return letter;
}

/** The letters with which the syllables of a name begin: "王小明" is "wxm". */
const initials = (name: string): string =>
  Array.from(name, (char, at) => (at === 0 && surnames[char]) || initial(char)).join('');

/** The letter under which a name is found; "#" for what begins with none. */
function headingOf(name: string): string {
  const letter = initials(name.trim())[0] ?? '';
  return /[a-z]/.test(letter) ? letter.toUpperCase() : '#';
}

interface LetterSection<Row> {
  key: string;
  data: Row[];
}

/** Rows under the first letter of their names, in the order of their sounds; "#" stands first. */
export function letterSections<Row>(rows: Row[], name: (row: Row) => string): LetterSection<Row>[] {
  const sections = new Map<string, Row[]>();
  for (const row of rows) {
    const key = headingOf(name(row));
    const section = sections.get(key);
    if (section) section.push(row);
    else sections.set(key, [row]);
  }
  return [...sections]
    .sort(([one], [other]) => (one < other ? -1 : 1))
    .map(([key, data]) => ({
      key,
      data: data.sort((one, other) => bySound.compare(name(one), name(other))),
    }));
}

/** Whether a name holds the typed text, as it is written or by its pinyin letters. */
export function nameMatches(name: string, text: string): boolean {
  const typed = text.trim();
  if (name.includes(typed) || name.toLowerCase().includes(typed.toLowerCase())) return true;
  return /^[a-z]+$/i.test(typed) && initials(name).includes(typed.toLowerCase());
}
