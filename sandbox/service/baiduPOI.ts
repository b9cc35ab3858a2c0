/*
 * Finds places around a point or in a named region, at most twenty at a time.
 */
import { ServiceBaiduPOI } from '@/service/ServiceBaiduPOI';
import { serve } from '../serve';
import { centreOf } from '../world/geography';
import { distance, places, type Spot } from '../world/places';

const mostAnswers = 20;
/** Where the map opens for a phone that does not know its place. */
const capital: Spot = { latitude: 39.915, longitude: 116.404 };

export default serve(ServiceBaiduPOI, {
  GetPOISurrounding({ request }) {
    const spot = request.latitude || request.longitude ? request : capital;
    // A distance that is missing, zero or no number sets no bound.
    const farthest = Number(request.distance) || Number.POSITIVE_INFINITY;
    return places
      .near(spot, request.query.trim())
      .filter((place) => distance(spot, place) <= farthest)
      .slice(0, mostAnswers);
  },

  GetPOICity({ request: { region, query, page_size, page_num } }) {
    const centre = centreOf(region.trim());
    const size = Math.min(Number(page_size) || mostAnswers, mostAnswers);
    // Pages count from 0: with a size of 10, page 2 covers the places 20 to 29. A size above
    // twenty is cut before this product, so pages stay adjacent.
    const first = size * (Number(page_num) || 0);
    return centre ? places.near(centre, query.trim()).slice(first, first + size) : [];
  },
});
