/**
 * What a screen is opened with. A caller fills the fields it knows; the screen reads them from
 * `route.params` and keeps them while it lives. Rows and records of the backend go on as they came.
 */
export type * from './params/explore';
export type * from './params/market';
export type * from './params/people';
