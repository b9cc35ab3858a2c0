/** Scheme, host and port of an `http(s)` address. Any other text has none. */
export const originOf = (address: string): string | undefined =>
  /^https?:\/\/[^/\\?#\s]+/i.exec(address)?.[0].toLowerCase();
