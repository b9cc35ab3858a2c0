import { ServiceBaiduPOI } from '../../src/service/ServiceBaiduPOI';
import { serve } from '../serve';
import { distance, places } from '../world/places';

const mostAnswers = 20;

export default serve(ServiceBaiduPOI, {
  GetPOISurrounding({ request }) {
    const farthest = Number(request.distance) || Number.POSITIVE_INFINITY;
    return places
      .near(request, request.query.trim())
      .filter((place) => distance(request, place) <= farthest)
      .slice(0, mostAnswers);
  },
});
