import * as Location from 'expo-location';

export interface Fix {
  /** Metres. */
  accuracy: number;
  latitude: number;
  longitude: number;
  /** Degrees from north. */
  direction: number;
}

/**
 * Whether Android may ask to have location switched on. Who has refused is left alone: the app
 * locates anew on each return to it, also on that from the question.
 */
let mayAsk = true;

/** Tells where the phone is, and again whenever it has moved that many metres. */
export async function followPosition(
  distance: number,
  found: (fix: Fix) => void,
): Promise<() => void> {
  const mayShowUserSettingsDialog = mayAsk;
  mayAsk = false;
  const options = {
    accuracy: Location.Accuracy.High,
    distanceInterval: distance,
    mayShowUserSettingsDialog,
  };
  const followed = await Location.watchPositionAsync(options, ({ coords }) => {
    const { latitude, longitude, accuracy, heading } = coords;
    found({ latitude, longitude, accuracy: accuracy ?? 0, direction: heading ?? 0 });
  });
  mayAsk ||= mayShowUserSettingsDialog;
  return () => followed.remove();
}
