import { useEffect, useState } from 'react';
import { Animated } from 'react-native';

interface Motion extends Omit<Animated.TimingAnimationConfig, 'toValue'> {
  /** The initial value. */
  from?: number;
}

/** An `Animated.Value` that animates to the target whenever that changes. */
export const useMotion = (target: number, { from = 0, duration, delay, easing, useNativeDriver }: Motion) => {
  const [value] = useState(() => new Animated.Value(from));

  useEffect(() => {
    const motion = Animated.timing(value, { toValue: target, duration, delay, easing, useNativeDriver });
    motion.start();
    return () => motion.stop();
  }, [value, target, duration, delay, easing, useNativeDriver]);

  return value;
};
