/** Scheme, host and port of an `http(s)` address. Any other text has none. */
export const originOf = (address: string): string | undefined =>
  /^https?:\/\/[^/\\?#\s]+/i.exec(address)?.[0].toLowerCase();

/** For scripts that know a page as desktop browsers get it: sites send phones other markup. */
export const desktopUserAgent =
  'Mozilla/5.0 (X11; Linux x86_64) AppleWebKit/537.36 (KHTML, like Gecko) Chrome/62.0.3202.62 Safari/537.36';
