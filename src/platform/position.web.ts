/*
 * Follows the position through the browser, with the same contract as on the phone. The browser's
 * watch takes no distance, so small moves are dropped here.
 */
import type { Fix, followPosition as followPhone } from './position';

const metresPerDegree = 111_320;

/** Good enough for the few hundred metres that matter here. */
function metresBetween(one: Fix, other: Fix): number {
  const north = one.latitude - other.latitude;
  // Degrees of longitude narrow towards the poles: at latitude 60 one counts half, about 55,660
  // metres.
  const east = (one.longitude - other.longitude) * Math.cos((one.latitude * Math.PI) / 180);
  return Math.hypot(north, east) * metresPerDegree;
}

export const followPosition: typeof followPhone = async (distance, found) => {
  let last: Fix | undefined;
  const watch = navigator.geolocation.watchPosition(
    ({ coords: { latitude, longitude, accuracy, heading } }) => {
      const fix = { latitude, longitude, accuracy, direction: heading ?? 0 };
      // Measured from the last fix reported, not the last received, so slow steps add up.
      if (last && metresBetween(last, fix) < distance) return;
      last = fix;
      found(fix);
    },
    (error) => console.log('location:', error.message),
    { enableHighAccuracy: true },
  );
  return () => navigator.geolocation.clearWatch(watch);
};
