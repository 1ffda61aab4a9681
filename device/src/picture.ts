import type { ImageSourcePropType } from 'react-native';

/** A bundled image: phones pick the right density themselves. */
export const picture = (source: ImageSourcePropType) => source;
