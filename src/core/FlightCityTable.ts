// Airports from OurAirports (public domain); names of towns abroad from GeoNames (geonames.org,
// CC BY 4.0), corrected by hand. A row reads "id,country,name,mark,code", in the order of the ids.
import places from './flightPlaces.json';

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

function groupsOf(rows: string[]) {
  const all = rows.map((row): FlightPlace => {
    const [id, city = '', name = '', mark = '', acronym = ''] = row.split(',');
    return { id: Number(id), city, name, mark, acronym };
  });
  return [...'ABCDEFGHIJKLMNOPQRSTUVWXYZ'].map((title) => ({
    title,
    city: all.filter(({ mark }) => mark.startsWith(title)),
  }));
}

/** The places in China and those abroad, each under the first letter of its Latin name. */
export const FlightCityTable = {
  civil: groupsOf(places.civil),
  international: groupsOf(places.international),
};
