import { useEffect, useRef } from 'react';
import { Animated } from 'react-native';
import type { PulseProps } from './Pulse.types';

/** A layer that fades in and out while it is mounted. */
export const Pulse = ({ duration, style }: PulseProps) => {
  const opacity = useRef(new Animated.Value(0)).current;

  useEffect(() => {
    const fade = (toValue: number) => Animated.timing(opacity, { toValue, duration, useNativeDriver: true });
    const pulse = Animated.loop(Animated.sequence([fade(1), fade(0)]));
    pulse.start();
    return () => pulse.stop();
  }, [opacity, duration]);

  return <Animated.View style={[style, { opacity }]} />;
};
