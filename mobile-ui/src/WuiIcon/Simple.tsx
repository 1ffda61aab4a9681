import type { ComponentType } from 'react';
import {
  type ColorValue,
  Image,
  type ImageSourcePropType,
  type ImageStyle,
  type StyleProp,
} from 'react-native';
import { useTheme } from '../theme';
import { type GlyphName, glyphs } from './glyphs';
import { getSizeFromTheme, type IconSize } from './iconSize';

interface DrawingProps {
  width?: number;
  height?: number;
  color?: ColorValue;
  'aria-label'?: string;
  testID?: string;
}

/** A bitmap, an SVG component or an icon name. */
export type IconSource = ImageSourcePropType | ComponentType<DrawingProps> | GlyphName;

export interface SimpleIconProps {
  src?: IconSource;
  iconSize?: IconSize;
  /** In pixels; overrides `iconSize`. */
  size?: number;
  /** Tints the icon. */
  color?: ColorValue;
  /** The accessible name, where no adjacent text gives one. */
  'aria-label'?: string;
  style?: StyleProp<ImageStyle>;
  testID?: string;
}

export const Simple = ({
  src,
  iconSize = 'size-12',
  size,
  color,
  style,
  testID,
  'aria-label': label,
}: SimpleIconProps) => {
  const { theme } = useTheme();
  const pixels = size ?? getSizeFromTheme(theme, iconSize);
  if (!src) return null;

  if (typeof src === 'function') {
    const Drawing = src;
    return <Drawing width={pixels} height={pixels} color={color} aria-label={label} testID={testID} />;
  }
  return (
    <Image
      source={typeof src === 'string' ? glyphs[src] : src}
      resizeMode="contain"
      aria-label={label}
      aria-hidden={!label}
      testID={testID}
      style={[{ width: pixels, height: pixels }, color ? { tintColor: color } : null, style]}
    />
  );
};
