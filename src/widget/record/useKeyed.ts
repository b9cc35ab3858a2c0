import { useState } from 'react';

/** An object that lives as long as the keys keep their values. */
export function useKeyed<T>(make: () => T, keys: readonly unknown[] = []): T {
  const key = JSON.stringify(keys);
  const [made, setMade] = useState(() => ({ key, value: make() }));
  if (made.key === key) return made.value;
  const value = make();
  setMade({ key, value });
  return value;
}
