import * as Location from 'expo-location';

export interface Fix {
  /** Metres. */
  accuracy: number;
  latitude: number;
  longitude: number;
  /** Degrees from north. */
  direction: number;
}

/** Tells where the phone is, and again whenever it has moved that many metres. */
export async function followPosition(
  distance: number,
  found: (fix: Fix) => void,
): Promise<() => void> {
  const options = { accuracy: Location.Accuracy.High, distanceInterval: distance };
  const followed = await Location.watchPositionAsync(options, ({ coords }) => {
    const { latitude, longitude, accuracy, heading } = coords;
    found({ latitude, longitude, accuracy: accuracy ?? 0, direction: heading ?? 0 });
  });
  return () => followed.remove();
}
