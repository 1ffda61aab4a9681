/*
 * Shows content in a modal sheet at the bottom of the screen, above a backdrop that fills the
 * rest. The sheet keeps no open state: the close icon, the backdrop, a drag, the system's back
 * action and the accessibility escape all call `handleClose`, and the parent then has to set
 * `isOpen` to false. The drag hook supplies both the sheet's gesture handlers and its moving
 * position.
 */
import { Modal } from '@wren/device';
import type { ReactNode } from 'react';
import { Animated, Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { Close } from '../assets/png/index.generated';
import { useBottomInset } from '../BottomInset';
import { useTheme } from '../theme';
import { themedStyles } from '../themedStyles';
import { getBorderRadiusFromToken, getSpaceFromToken } from '../tokens';
import WuiIcon from '../WuiIcon';
import { withoutFocusRing } from '../withoutFocusRing';
import { useDragToClose } from './useDragToClose';

interface WuiBottomSheetProps {
  isOpen: boolean;
  /** Called however the user closes it; the sheet stays until `isOpen` is false. */
  handleClose: () => void;
  /**
   * Without the icon, the backdrop and a drag still close the sheet.
   */
  showCloseIcon?: boolean;
  children?: ReactNode;
}

export const WuiBottomSheet = ({
  isOpen,
  handleClose,
  showCloseIcon = false,
  children,
}: WuiBottomSheetProps) => {
  const { theme } = useTheme();
  const styles = getStylesWithTheme(theme);
  // Besides the gesture handlers, `drag` holds the `onLayout` that measures the sheet for the
  // hook. Another `onLayout` set after the spread would replace it, and the closing distance would
  // no longer fit the height.
  const { slide, ...drag } = useDragToClose(isOpen, handleClose);
  // The larger of the two, not their sum: with a spacing of 20, an inset of 34 gives 34 and an
  // inset of 0 gives 20.
  const paddingBottom = Math.max(getSpaceFromToken(theme.spacing['space-200']), useBottomInset());

  return (
    <Modal
      transparent
      statusBarTranslucent
      visible={isOpen}
      animationType="fade"
      onRequestClose={handleClose}
      aria-label="Bottom sheet"
    >
      <View style={styles.screen} onAccessibilityEscape={handleClose}>
        {/* Before the backdrop, so that the focus enters the sheet first. */}
        <Animated.View tabIndex={-1} style={[styles.sheet, { paddingBottom }, slide]} {...drag}>
          <View style={styles.handle} />
          {showCloseIcon && (
            <View style={styles.closeRow}>
              <Pressable
                testID="closeIcon"
                role="button"
                aria-label="Close"
                onPress={handleClose}
                style={styles.close}
              >
                <WuiIcon.Simple src={Close} iconSize="size-16" color={theme.colors['color-icon-default']} />
              </Pressable>
            </View>
          )}
          <ScrollView bounces={false} style={styles.content} keyboardShouldPersistTaps="handled">
            {children}
          </ScrollView>
        </Animated.View>
        <Pressable
          testID="transparentBackdrop"
          role="button"
          aria-label="Close"
          onPress={handleClose}
          style={styles.backdrop}
        />
      </View>
    </Modal>
  );
};

/** Enlarges the close button's touch target. */
const CLOSE_PADDING = 14;

/**
 * The backdrop comes later in the tree and fills the screen, so without its `zIndex` the sheet
 * would lie beneath it. Sheet and content may both shrink, which makes long content scroll instead
 * of pushing the sheet off the top. The close button's negative offsets make up for its padding:
 * at the right, -14 cancels the 14, so the icon itself stays at the row's edge.
 */
const getStylesWithTheme = themedStyles(({ border, colors, spacing }) =>
  StyleSheet.create({
    screen: { flex: 1, justifyContent: 'flex-end' },
    backdrop: {
      ...StyleSheet.absoluteFill,
      backgroundColor: colors['color-background-surface-transparent-default'],
    },
    sheet: {
      zIndex: 1,
      flexShrink: 1,
      ...withoutFocusRing,
      marginTop: getSpaceFromToken(spacing['space-320']),
      paddingTop: getSpaceFromToken(spacing['space-120']),
      paddingHorizontal: getSpaceFromToken(spacing['space-100']),
      borderTopLeftRadius: getBorderRadiusFromToken(border.radius['border-radius-60']),
      borderTopRightRadius: getBorderRadiusFromToken(border.radius['border-radius-60']),
      backgroundColor: colors['color-background-surface-default'],
    },
    handle: {
      position: 'absolute',
      top: getSpaceFromToken(spacing['space-40']),
      alignSelf: 'center',
      width: 36,
      height: 4,
      borderRadius: 2,
      backgroundColor: colors['color-border-secondary-default'],
    },
    closeRow: { marginBottom: getSpaceFromToken(spacing['space-60']), height: 8 },
    close: {
      position: 'absolute',
      top: -getSpaceFromToken(spacing['space-40']) - CLOSE_PADDING,
      right: -CLOSE_PADDING,
      padding: CLOSE_PADDING,
    },
    content: { flexGrow: 0, flexShrink: 1 },
  }),
);
