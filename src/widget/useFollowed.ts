import { useState } from 'react';

/** A value that the component changes by itself until its owner passes another one. */
export function useFollowed<T>(given: T): [T, (value: T) => void] {
  const [held, setHeld] = useState({ given, value: given });
  const current = held.given === given ? held : { given, value: given };
  if (current !== held) setHeld(current);
  return [current.value, (value) => setHeld({ given, value })];
}
