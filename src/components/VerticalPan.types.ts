import type { ReactElement } from 'react';
import type { Animated, StyleProp, ViewStyle } from 'react-native';

export interface VerticalPanProps {
  /** The drag distance in points; positive is down. */
  offset: Animated.Value;
  /** Only drags that start within this distance of the top edge count. */
  grip?: number;
  onEnd: (travel: number) => void;
  /** The one animated view that is dragged. */
  children: ReactElement<{ style?: StyleProp<ViewStyle> }>;
}
