/** A page has its window to itself. */
export const edges = { top: 0, bottom: 0 };
