const enough = 10;

/** What a new group is called: its people, until the name is long enough. */
export function groupName([first = '', ...others]: string[]): string {
  let name = first;
  for (const other of others) {
    if (name.length >= enough) return `${name}……`;
    name += `、${other}`;
  }
  return name;
}
