import type { FlightPlace } from '@/core/FlightCityTable';

export interface FlightRoutes {
  CityList: CityListParam;
  TicketInquirestList: WebTicketParam | HostAddressParam;
  TicketInquiriesOneWay: CardBagIdParam;
  TicketTab: undefined;
}

export interface CardBagIdParam {
  cardbagId: string;
}

export interface WebTicketParam {
  Url: string;
  startTime: string;
  cardbagId: string;
}

export interface HostAddressParam {
  hostAddress: string;
}

export interface CityListParam {
  /** Which end of the trip is being chosen. */
  position: 0 | 1;
  /** Where the other end lies. */
  country: string;
  /** `key` is the place's position under its letter. */
  callback: (place: FlightPlace & { key: number }) => void;
}
