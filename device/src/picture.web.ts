import type { ImageSourcePropType, ImageURISource } from 'react-native';

const scale = Math.min(Math.ceil(devicePixelRatio), 3);

/**
 * The web bundler only resolves the 1x image, which is blurry on dense screens; the other densities are in
 * the same folder.
 */
export const picture = (source: ImageSourcePropType) => {
  const { uri, ...size } = source as ImageURISource;
  return scale > 1 ? { ...size, uri: uri?.replace(/\.png$/, `@${scale}x.png`) } : source;
};
