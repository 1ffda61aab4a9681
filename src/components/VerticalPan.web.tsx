import { cloneElement, useRef, useState } from 'react';
import { PanResponder, StyleSheet, type ViewStyle } from 'react-native';
import type { VerticalPanProps } from './VerticalPan.types';

const STARTS_AFTER = 5;

/** Avoids react-native-gesture-handler, which is too heavy for the web bundle. */
export const VerticalPan = ({ children, ...props }: VerticalPanProps) => {
  const newest = useRef(props);
  newest.current = props;
  const startedAt = useRef(0);

  const [{ panHandlers }] = useState(() =>
    PanResponder.create({
      onStartShouldSetPanResponderCapture: ({ nativeEvent, currentTarget }) => {
        const { top } = (currentTarget as unknown as HTMLElement).getBoundingClientRect();
        startedAt.current = nativeEvent.pageY - window.scrollY - top;
        return false;
      },
      onMoveShouldSetPanResponderCapture: (_, { dy }) =>
        Math.abs(dy) > STARTS_AFTER && startedAt.current <= (newest.current.grip ?? Number.POSITIVE_INFINITY),
      onPanResponderMove: (_, { dy }) => newest.current.offset.setValue(dy),
      onPanResponderRelease: (_, { dy }) => newest.current.onEnd(dy),
      onPanResponderTerminate: () => newest.current.onEnd(0),
    }),
  );
  return cloneElement(children, { ...panHandlers, style: [children.props.style, styles.dragged] });
};

// Without this a mouse drag would select text and then drag the selection.
const styles = StyleSheet.create({ dragged: { userSelect: 'none' } as ViewStyle });
