import { useEffect, useState } from 'react';
import { Animated } from 'react-native';

type Motion = Omit<Animated.TimingAnimationConfig, 'toValue'>;

/** A value that starts at 0 and moves to the target, anew whenever the target changes. */
export const useMotion = (target: number, { duration, delay, easing, useNativeDriver }: Motion) => {
  const [value] = useState(() => new Animated.Value(0));

  useEffect(() => {
    const motion = Animated.timing(value, { toValue: target, duration, delay, easing, useNativeDriver });
    motion.start();
    return () => motion.stop();
  }, [value, target, duration, delay, easing, useNativeDriver]);

  return value;
};
