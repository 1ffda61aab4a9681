/*
 * Draws one toast at the top of the screen and lets the user swipe it away upwards. A single
 * animated `offset` sets both position and opacity: the pan gets it for the drag, and `moveTo`
 * animates it once the swipe ends. `onSwipedAway` runs after that last animation, so the toast
 * isn't taken away while still moving.
 */
import { nativeDriver } from '@wren/mobile-ui';
import { useState } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { Slide } from '#/components/base/Slide';
import { Toast } from '#/components/base/Toast';
import { spacing } from '#/components/theme';
import { VerticalPan } from '#/components/VerticalPan';
import type { ToastItem } from '#/core/toasts';

interface CurrentToastProps {
  toast: ToastItem;
  visible: boolean;
  onSwipedAway: () => void;
}

/** An upward swipe longer than this dismisses the toast. */
const SWIPE = 25;
const OFF_SCREEN = -100;

export const CurrentToast = ({ toast, visible, onSwipedAway }: CurrentToastProps) => {
  // Created once per mount. The provider keys this component by toast, so the next toast starts at
  // 0 again.
  const [offset] = useState(() => new Animated.Value(0));

  const moveTo = (toValue: number, onEnd?: () => void) =>
    Animated.timing(offset, { toValue, duration: 100, useNativeDriver: nativeDriver }).start(onEnd);

  const onSwipeEnd = (travel: number) => {
    // Upward travel is negative: -30 dismisses the toast, while -25 or a downward swipe brings it
    // back to 0.
    if (travel < -SWIPE) moveTo(OFF_SCREEN, onSwipedAway);
    else moveTo(0);
  };

  // Maps an offset of -100 to `from` and 0 to `to`, so at -50 the opacity is 0.5. Clamping stops a
  // downward drag from moving the toast below its place.
  const pushedUp = (from: number, to: number) =>
    offset.interpolate({ inputRange: [OFF_SCREEN, 0], outputRange: [from, to], extrapolate: 'clamp' });

  return (
    <Animated.View
      pointerEvents="box-none"
      style={[
        styles.overlay,
        {
          opacity: pushedUp(0, 1),
          transform: [{ translateY: pushedUp(OFF_SCREEN, 0) }],
        },
      ]}
    >
      <SafeAreaView edges={['top', 'left', 'right']} pointerEvents="box-none">
        <VerticalPan offset={offset} onEnd={onSwipeEnd}>
          <Animated.View>
            <Slide visible={visible}>
              <Toast type={toast.type} icon={toast.icon}>
                {toast.content}
              </Toast>
            </Slide>
          </Animated.View>
        </VerticalPan>
      </SafeAreaView>
    </Animated.View>
  );
};

const styles = StyleSheet.create({
  overlay: {
    position: 'absolute',
    top: 0,
    width: '100%',
    alignItems: 'center',
    marginVertical: spacing.gutter,
    paddingHorizontal: spacing.gutter,
  },
});
