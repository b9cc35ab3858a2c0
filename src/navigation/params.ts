import type { AccountRoutes } from './params/account';
import type { BusinessRoutes } from './params/business';
import type { CardbagRoutes } from './params/cardbag';
import type { CertificationRoutes } from './params/certification';
import type { ChatRoutes } from './params/chat';
import type { ClaimRoutes } from './params/claim';
import type { ContributionRoutes } from './params/contribution';
import type { FlightRoutes } from './params/flight';
import type { FriendRoutes } from './params/friend';
import type { GameRoutes } from './params/game';
import type { GroupRoutes } from './params/group';
import type { GuardianRoutes } from './params/guardian';
import type { HealthRoutes } from './params/health';
import type { HomeRoutes } from './params/home';
import type { MarketRoutes } from './params/market';
import type { MineRoutes } from './params/mine';
import type { OfferRoutes } from './params/offer';
import type { OrderRoutes } from './params/order';
import type { ScanRoutes } from './params/scan';
import type { StoreRoutes } from './params/store';
import type { TalkRoutes } from './params/talk';
import type { ToolRoutes } from './params/tool';
import type { WalletRoutes } from './params/wallet';

export type * from './params/account';
export type * from './params/business';
export type * from './params/cardbag';
export type * from './params/certification';
export type * from './params/chat';
export type * from './params/claim';
export type * from './params/common';
export type * from './params/contribution';
export type * from './params/flight';
export type * from './params/friend';
export type * from './params/game';
export type * from './params/group';
export type * from './params/guardian';
export type * from './params/health';
export type * from './params/home';
export type * from './params/market';
export type * from './params/mine';
export type * from './params/offer';
export type * from './params/order';
export type * from './params/scan';
export type * from './params/store';
export type * from './params/talk';
export type * from './params/tool';
export type * from './params/wallet';

/**
 * Every route, with what its screen is opened with: `undefined` for nothing, `X | undefined` where
 * callers may leave it out. Gotos, route tables and screens are all held to it.
 *
 * A caller fills the fields it knows; the screen reads them from `route.params` and keeps them
 * while it lives. Rows and records of the backend go on as they came.
 */
export interface RouteParams
  extends AccountRoutes,
    BusinessRoutes,
    CardbagRoutes,
    CertificationRoutes,
    ChatRoutes,
    ClaimRoutes,
    ContributionRoutes,
    FlightRoutes,
    FriendRoutes,
    GameRoutes,
    GroupRoutes,
    GuardianRoutes,
    HealthRoutes,
    HomeRoutes,
    MarketRoutes,
    MineRoutes,
    OfferRoutes,
    OrderRoutes,
    ScanRoutes,
    StoreRoutes,
    TalkRoutes,
    ToolRoutes,
    WalletRoutes {}

export type RouteName = keyof RouteParams;
