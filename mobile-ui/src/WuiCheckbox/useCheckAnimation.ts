import { useEffect, useRef } from 'react';
import { Animated } from 'react-native';

/** Milliseconds of the base step. */
export const animationDuration = 100;

const SMALLEST = 0.85;

/** Bounces the box when it is checked or unchecked, but not on the first render. */
export const useCheckAnimation = (checked: boolean) => {
  const scale = useRef(new Animated.Value(1)).current;
  const last = useRef(checked);

  useEffect(() => {
    if (last.current === checked) return;
    last.current = checked;
    // The border width animates too, which the native driver can't do.
    const step = (toValue: number, duration: number) =>
      Animated.timing(scale, { toValue, duration, useNativeDriver: false });
    Animated.sequence([
      step(SMALLEST, checked ? animationDuration : 0),
      step(1, checked ? animationDuration : animationDuration * 1.75),
    ]).start();
  }, [checked, scale]);

  return {
    transform: [{ scale }],
    borderWidth: scale.interpolate({ inputRange: [0.8, 1], outputRange: [7, 0] }),
  };
};
