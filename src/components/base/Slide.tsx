import { hidden, nativeDriver } from '@wren/mobile-ui';
import type { ReactNode } from 'react';
import { Animated, Easing, useWindowDimensions } from 'react-native';
import { useMotion } from './useMotion';

interface SlideProps {
  visible: boolean;
  /** The edge that the children slide in from and out to. */
  direction?: 'bottom' | 'left' | 'right' | 'top';
  duration?: number;
  delay?: number;
  children?: ReactNode;
}

const easeOut = Easing.out(Easing.cubic);
const easeIn = Easing.in(Easing.cubic);

/** Slides its children in from an edge of the window, and back out. */
export const Slide = ({ visible, direction = 'top', duration = 300, delay = 0, children }: SlideProps) => {
  const { height, width } = useWindowDimensions();
  const progress = useMotion(Number(visible), {
    duration,
    delay,
    easing: visible ? easeOut : easeIn,
    useNativeDriver: nativeDriver,
  });
  const away = { bottom: height, top: -height, right: width, left: -width }[direction];
  const offset = progress.interpolate({ inputRange: [0, 1], outputRange: [away, 0] });
  const isVertical = direction === 'bottom' || direction === 'top';

  return (
    <Animated.View
      {...hidden(!visible)}
      style={{
        // Lets children taller than the window scroll.
        flexShrink: 1,
        transform: [isVertical ? { translateY: offset } : { translateX: offset }],
      }}
    >
      {children}
    </Animated.View>
  );
};
