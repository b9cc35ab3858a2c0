/** A bill has been saved. */
export const RefreshData = 'RefreshData';

/** Bills have changed in some other way. */
export const Invoice = 'Invoice';

declare module '@/core/events' {
  interface EventPayloads {
    [RefreshData]: [];
    [Invoice]: [];
  }
}
