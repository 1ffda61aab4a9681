import { Animated } from 'react-native';
import {
  PanGestureHandler,
  type PanGestureHandlerStateChangeEvent,
  State,
} from 'react-native-gesture-handler';
import type { VerticalPanProps } from './VerticalPan.types';

export const VerticalPan = ({ offset, grip, onEnd, children }: VerticalPanProps) => (
  <PanGestureHandler
    activeOffsetY={[-5, 5]}
    hitSlop={grip === undefined ? undefined : { top: 0, height: grip }}
    onGestureEvent={Animated.event([{ nativeEvent: { translationY: offset } }], { useNativeDriver: true })}
    onHandlerStateChange={({ nativeEvent }: PanGestureHandlerStateChangeEvent) => {
      if (nativeEvent.oldState === State.ACTIVE) onEnd(nativeEvent.translationY);
    }}
  >
    {children}
  </PanGestureHandler>
);
