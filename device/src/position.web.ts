import { PERMISSION_DENIED, type Position, type PositionError } from './position.types';

const read = (options: PositionOptions) =>
  new Promise<GeolocationPosition>((resolve, reject) =>
    navigator.geolocation.getCurrentPosition(
      resolve,
      ({ code, message }) => reject({ code, message } satisfies PositionError),
      options,
    ),
  );

export const position: Position = {
  // The browser prompts on the first read; this waits for the decision only, not for a position.
  requestPermission: () =>
    read({ maximumAge: Number.POSITIVE_INFINITY, timeout: 0 }).then(
      () => true,
      (error: PositionError) => error.code !== PERMISSION_DENIED,
    ),
  async current({ timeout }) {
    const { coords } = await read({ enableHighAccuracy: true, timeout });
    return { latitude: coords.latitude, longitude: coords.longitude };
  },
};
