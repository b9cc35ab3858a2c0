/** Where a paged list stands; `ZFlatList` draws its footer by it. */
export const RefreshState = {
  Idle: 0,
  HeaderRefreshing: 1,
  FooterRefreshing: 2,
  NoMoreData: 3,
  Failure: 4,
  EmptyData: 5,
} as const;

export type RefreshStateValue = (typeof RefreshState)[keyof typeof RefreshState];

export const isRefreshing = (state: RefreshStateValue) =>
  state === RefreshState.HeaderRefreshing || state === RefreshState.FooterRefreshing;
