/*
 * Reads the phone's position through Expo and rejects with numbered errors. A request checks the
 * permission, then races the reading against a timer, and whichever settles first decides the
 * result.
 */
import {
  Accuracy,
  getCurrentPositionAsync,
  getForegroundPermissionsAsync,
  requestForegroundPermissionsAsync,
} from 'expo-location';
import {
  PERMISSION_DENIED,
  POSITION_TIMEOUT,
  POSITION_UNAVAILABLE,
  type Position,
  type PositionError,
} from './position.types';

const failure = (code: number, message: string): PositionError => ({ code, message });

/**
 * Can only reject, hence the type never, which leaves the race with the type of the coordinates.
 */
const after = (timeout: number) =>
  new Promise<never>((_, reject) =>
    setTimeout(() => reject(failure(POSITION_TIMEOUT, 'The position took too long.')), timeout),
  );

const read = async () => {
  try {
    const { coords } = await getCurrentPositionAsync({ accuracy: Accuracy.High });
    return { latitude: coords.latitude, longitude: coords.longitude };
  } catch (error) {
    throw failure(POSITION_UNAVAILABLE, error instanceof Error ? error.message : 'No position.');
  }
};

export const position: Position = {
  requestPermission: async () => (await requestForegroundPermissionsAsync()).granted,
  async current({ timeout }) {
    // This only looks; the prompt is left to requestPermission, which has to come first if the
    // user was never asked.
    const { granted } = await getForegroundPermissionsAsync();
    if (!granted) throw failure(PERMISSION_DENIED, 'The position may not be read.');
    return Promise.race([read(), after(timeout)]);
  },
};
