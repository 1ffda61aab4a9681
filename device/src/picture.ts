import type { ImageSourcePropType } from 'react-native';

/** A picture of the app's own: a phone finds the size that its screen needs by itself. */
export const picture = (source: ImageSourcePropType) => source;
