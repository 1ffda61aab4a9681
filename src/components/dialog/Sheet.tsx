import { nativeDriver } from '@wren/mobile-ui';
import { type ReactNode, useCallback, useEffect, useState } from 'react';
import { Animated, StatusBar, StyleSheet, useWindowDimensions, View } from 'react-native';
import { colors } from '#/components/theme';
import { VerticalPan } from '#/components/VerticalPan';

interface SheetProps {
  visible: boolean;
  slideDuration: number;
  dismissable: boolean;
  onClose: () => void;
  children: ReactNode;
}

/** Drags that start within this distance of the top edge move the sheet. */
const GRIP = 50;
const DISMISS_FRACTION = 0.33;

/** Slides up from the bottom edge and can be dragged down. */
export const Sheet = ({ visible, slideDuration, dismissable, onClose, children }: SheetProps) => {
  const window = useWindowDimensions();
  const hiddenOffset = window.height - (StatusBar.currentHeight ?? 0);
  const [offset] = useState(() => new Animated.Value(hiddenOffset));
  const [height, setHeight] = useState(hiddenOffset);

  const moveTo = useCallback(
    (toValue: number, duration: number) =>
      Animated.timing(offset, { toValue, duration, useNativeDriver: nativeDriver }).start(),
    [offset],
  );

  useEffect(() => {
    moveTo(visible ? 0 : hiddenOffset, slideDuration);
  }, [moveTo, visible, hiddenOffset, slideDuration]);

  const onDragEnd = (travel: number) => {
    if (dismissable && travel > height * DISMISS_FRACTION) onClose();
    else moveTo(0, 150);
  };

  return (
    <VerticalPan offset={offset} grip={GRIP} onEnd={onDragEnd}>
      <Animated.View
        onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height || hiddenOffset)}
        style={[
          styles.sheet,
          {
            maxHeight: window.height - 100,
            transform: [
              {
                translateY: offset.interpolate({
                  inputRange: [0, height],
                  outputRange: [0, height],
                  extrapolate: 'clamp',
                }),
              },
            ],
          },
        ]}
      >
        <View style={styles.content}>{children}</View>
      </Animated.View>
    </VerticalPan>
  );
};

const styles = StyleSheet.create({
  sheet: {
    position: 'absolute',
    bottom: 0,
    left: 0,
    right: 0,
    overflow: 'hidden',
    borderTopLeftRadius: 10,
    borderTopRightRadius: 10,
    backgroundColor: colors.backgroundPrimary,
  },
  // Shrinks on a short screen, so that scrollable content scrolls.
  content: { maxHeight: '100%', flexShrink: 1 },
});
