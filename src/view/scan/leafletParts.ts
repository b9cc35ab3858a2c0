/** The headings of a medicine's leaflet, each with the field that holds its text. */
export const leafletParts = [
  ['用法用量', 'usage'],
  ['禁忌', 'taboo'],
  ['注意事项', 'notice'],
] as const;
