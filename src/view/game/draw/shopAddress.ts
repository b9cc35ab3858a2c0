/** The outside shop learns who comes only over an encrypted line. */
export function shopAddress(shop: string, visitor: Record<string, string>): string {
  if (!/^https:\/\//i.test(shop)) return shop;
  const query = Object.entries(visitor).map(([key, text]) => `${key}=${encodeURIComponent(text)}`);
  return `${shop}${shop.includes('?') ? '&' : '?'}${query.join('&')}`;
}
