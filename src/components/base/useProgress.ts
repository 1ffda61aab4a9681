import { useEffect, useState } from 'react';
import { Animated } from 'react-native';

/** A value that moves to 1 while `isOn` and back to 0 after. For colours, which the native driver can't move. */
export const useProgress = (isOn: boolean, duration: number, useNativeDriver = false) => {
  const [progress] = useState(() => new Animated.Value(isOn ? 1 : 0));

  useEffect(() => {
    Animated.timing(progress, { toValue: isOn ? 1 : 0, duration, useNativeDriver }).start();
  }, [progress, isOn, duration, useNativeDriver]);

  return progress;
};
