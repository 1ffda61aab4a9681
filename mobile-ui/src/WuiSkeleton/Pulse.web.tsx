import { View, type ViewStyle } from 'react-native';
import type { PulseProps } from './Pulse.types';

/** A layer that fades in and out, as a CSS animation. */
export const Pulse = ({ duration, style }: PulseProps) => (
  <View style={[style, pulse, { animationDuration: `${duration}ms` } as ViewStyle]} />
);

const pulse = {
  animationKeyframes: [{ from: { opacity: 0 }, to: { opacity: 1 } }],
  animationTimingFunction: 'ease-in-out',
  animationIterationCount: 'infinite',
  animationDirection: 'alternate',
} as ViewStyle;
