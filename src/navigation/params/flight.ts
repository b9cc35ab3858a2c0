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
  position: number | string;
  country: number | string;
  callback: (city: never) => void;
}
