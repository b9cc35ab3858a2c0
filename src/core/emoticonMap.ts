/** Emoticons travel in texts as these codes. Panels show them in this order. */
export const EmoticonMap: Record<string, string> = {
  '[:D]': '😃',
  '[;)]': '😉',
  '[:-o]': '😅',
  '[:p]': '😋',
  '[(H)]': '😎',
  '[:@]': '😡',
  '[:s]': '😖',
  '[:$]': '😳',
  '[:(]': '😞',
  "[:'(]": '😭',
  '[:|]': '😐',
  '[(a)]': '😇',
  '[8o|]': '😁',
  '[8-|]': '😏',
  '[+o(]': '😱',
  '[<o)]': '😴',
  '[|-)]': '😳',
  '[*-)]': '😕',
  '[:-#]': '😷',
  '[:-*]': '😊',
  '[^o)]': '😟',
  '[8-)]': '😯',
  '[(|)]': '💓',
  '[(u)]': '💔',
  '[(S)]': '🌙',
  '[(*)]': '🌟',
  '[(#)]': '☀️',
  '[(R)]': '🌈',
  '[({)]': '😍',
  '[(})]': '😙',
  '[(k)]': '👄',
  '[(F)]': '🌹',
  '[(W)]': '🌹',
  '[(D)]': '👍',
};

/** The text with the emoji in the place of their codes; whatever else stands in brackets stays. */
export const withEmoji = (text: string) =>
  text.replace(/\[[^[\]]+\]/g, (code) => EmoticonMap[code] ?? code);

/** The text without its last emoticon or character. */
export function deleteLast(text: string): string {
  const code = Object.keys(EmoticonMap).find((code) => text.endsWith(code));
  return code ? text.slice(0, -code.length) : [...text].slice(0, -1).join('');
}
