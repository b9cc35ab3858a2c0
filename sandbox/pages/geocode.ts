/*
 * Answers a coordinate with its address as JSON, or with a 400.
 */
import { addPages } from '../pages';
import { addressAt } from '../world/geography';

addPages({
  /** The map service's answer to where a coordinate lies. */
  '/geocode': ({ searchParams }) => {
    const latitude = Number(searchParams.get('latitude'));
    const longitude = Number(searchParams.get('longitude'));
    // The whole test is negated so that NaN, which fails both comparisons, is turned away too.
    if (!(Math.abs(latitude) <= 90 && Math.abs(longitude) <= 180)) {
      return { status: 400, type: 'text/plain', body: 'no such place' };
    }
    const body = JSON.stringify(addressAt(latitude, longitude));
    return { type: 'application/json', body };
  },
});
