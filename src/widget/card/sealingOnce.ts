/**
 * Seals as before for as long as the numbers are the same: each envelope is new, and what is sent
 * again after a lost answer must not look like something else.
 */
export function sealingOnce<Given, Sealed>(seal: (given: Given) => Sealed) {
  let last: { given: string; sealed: Sealed } | undefined;
  return (numbers: Given): Sealed => {
    const given = JSON.stringify(numbers);
    if (last?.given !== given) last = { given, sealed: seal(numbers) };
    return last.sealed;
  };
}
