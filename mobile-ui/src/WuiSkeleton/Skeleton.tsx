import {
  type ColorValue,
  type DimensionValue,
  type StyleProp,
  StyleSheet,
  View,
  type ViewProps,
  type ViewStyle,
} from 'react-native';
import { type Theme, useTheme } from '../theme';
import { getBorderRadiusFromToken } from '../tokens';
import { Pulse } from './Pulse';

export interface SkeletonProps {
  /** The colour that pulses over `endColor`. */
  startColor?: ColorValue;
  endColor?: ColorValue;
  fadeDuration?: number;
  speed?: number;
  borderRadius?: 'none' | 'sm' | 'md' | 'full' | number;
  width?: DimensionValue;
  height?: DimensionValue;
  style?: StyleProp<ViewStyle>;
  viewProps?: ViewProps;
}

const radiusTokens = {
  sm: 'border-radius-10',
  md: 'border-radius-50',
  full: 'border-radius-full',
} as const;

const radiusInPixels = ({ border }: Theme, radius: SkeletonProps['borderRadius']) => {
  if (typeof radius === 'number') return radius;
  if (!radius || radius === 'none') return 0;
  const token = border.radius[radiusTokens[radius]];
  return token && getBorderRadiusFromToken(token);
};

/** A pulsing placeholder block. */
export const Skeleton = ({
  startColor,
  endColor,
  fadeDuration = 1,
  speed = 10,
  borderRadius: radius = 'sm',
  width,
  height = 100,
  style,
  viewProps,
}: SkeletonProps) => {
  const { theme } = useTheme();
  const borderRadius = radiusInPixels(theme, radius);

  return (
    <View
      aria-hidden
      style={[
        { width, height, borderRadius, backgroundColor: endColor ?? theme.primitives['--color-wr-onyx-5'] },
        style,
      ]}
      {...viewProps}
    >
      <Pulse
        duration={(fadeDuration * 10_000) / speed}
        style={[
          styles.layer,
          { borderRadius, backgroundColor: startColor ?? theme.primitives['--color-wr-onyx-10'] },
        ]}
      />
    </View>
  );
};

const styles = StyleSheet.create({ layer: { width: '100%', height: '100%' } });
