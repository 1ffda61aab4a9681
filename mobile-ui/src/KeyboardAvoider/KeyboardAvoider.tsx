import { type ReactNode, useEffect, useRef, useState } from 'react';
import { Dimensions, Keyboard, type KeyboardMetrics, StyleSheet, View } from 'react-native';
import { DefaultKeyboardToolbar } from '../DefaultKeyboardToolbar/DefaultKeyboardToolbar';
import { KEYBOARD_HIDE, KEYBOARD_SHOW } from './keyboardEvents';

const screenHeight = () => Dimensions.get('screen').height;

/** With "Prefer Cross-Fade Transitions" iOS reports a `screenY` of 0. */
const topOf = ({ screenY, height }: KeyboardMetrics) => screenY || screenHeight() - height;

/** The keyboard's top edge on screen; undefined while it is hidden, and in a browser. */
const useKeyboardTop = () => {
  const [top, setTop] = useState(() => {
    const metrics = Keyboard.isVisible() ? Keyboard.metrics() : undefined;
    return metrics && topOf(metrics);
  });

  useEffect(() => {
    const show = Keyboard.addListener(KEYBOARD_SHOW, ({ endCoordinates }) => setTop(topOf(endCoordinates)));
    const hide = Keyboard.addListener(KEYBOARD_HIDE, () => setTop(undefined));
    return () => {
      show.remove();
      hide.remove();
    };
  }, []);

  return top;
};

interface KeyboardAvoiderProps {
  children: ReactNode;
  /** For long texts, whose return key begins a new line. */
  hasToolbar?: boolean;
}

/**
 * Fills its parent and keeps its children above the keyboard, on iOS and on Android, whose edge-to-edge window
 * doesn't shrink. Unlike `KeyboardAvoidingView` it measures where it is on the screen, so it needs no offset for
 * headers or tab bars.
 */
export const KeyboardAvoider = ({ children, hasToolbar }: KeyboardAvoiderProps) => {
  const view = useRef<View>(null);
  const [bottom, setBottom] = useState(0);
  const keyboardTop = useKeyboardTop();

  // A screen that is still sliding in measures below the bottom edge.
  const measure = () =>
    view.current?.measure((_x, _y, _width, height, _pageX, pageY) =>
      setBottom(Math.min(pageY + height, screenHeight())),
    );
  useEffect(() => {
    if (keyboardTop !== undefined) measure();
  });

  const paddingBottom = keyboardTop === undefined ? 0 : Math.max(bottom - keyboardTop, 0);
  return (
    <View ref={view} testID="keyboard-avoider" onLayout={measure} style={[styles.fill, { paddingBottom }]}>
      {children}
      {hasToolbar && keyboardTop !== undefined && <DefaultKeyboardToolbar />}
    </View>
  );
};

const styles = StyleSheet.create({ fill: { flex: 1 } });
