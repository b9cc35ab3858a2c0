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

/** One end of a flight. */
export interface FlightPlace {
  id: number;
  /** The country. */
  city: string;
  name: string;
  /** The name in Latin letters. */
  mark: string;
  /** The code of its airport, or of the city where it has several. */
  acronym: string;
}

export interface CityListParam {
  /** Which end of the trip is being chosen. */
  position: 0 | 1;
  /** Where the other end lies. */
  country: string;
  /** `key` is the place's position under its letter. */
  callback: (place: FlightPlace & { key: number }) => void;
}
