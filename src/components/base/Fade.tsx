import { hidden, nativeDriver } from '@wren/mobile-ui';
import type { ReactNode } from 'react';
import { Animated, type StyleProp, type ViewStyle } from 'react-native';
import { useMotion } from './useMotion';

interface FadeProps {
  visible: boolean;
  duration?: number;
  delay?: number;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** Fades its children in and out. */
export const Fade = ({ visible, duration = 300, delay = 0, style, children }: FadeProps) => {
  const opacity = useMotion(Number(visible), { duration, delay, useNativeDriver: nativeDriver });

  return (
    <Animated.View {...hidden(!visible)} style={[style, { opacity }]}>
      {children}
    </Animated.View>
  );
};
