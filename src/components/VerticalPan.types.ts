import type { ReactElement } from 'react';
import type { Animated, StyleProp, ViewStyle } from 'react-native';

export interface VerticalPanProps {
  /** Follows the finger's travel, in points; downwards is positive. */
  offset: Animated.Value;
  /** Only a drag that starts this near to the top edge counts. */
  grip?: number;
  onEnd: (travel: number) => void;
  /** The one animated view that is dragged. */
  children: ReactElement<{ style?: StyleProp<ViewStyle> }>;
}
