const enough = 10;

/** What a new group is called: its people, until the name is long enough. */
export function groupName(names: string[]): string {
  // The user's own name is missing until the profile has been loaded.
  const [first = '', ...others] = names.filter(Boolean);
  let name = first;
  for (const other of others) {
    if (name.length >= enough) return `${name}……`;
    name += `、${other}`;
  }
  return name;
}
