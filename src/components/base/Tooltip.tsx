import { Modal } from '@wren/device';
import { type ReactNode, type Ref, useImperativeHandle, useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import {
  type LayoutRectangle,
  Pressable,
  type StyleProp,
  StyleSheet,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';
import { colors, hexToRgba, spacing } from '#/components/theme';
import { Icon } from './Icon';

interface TooltipHandle {
  toggleTooltip(): void;
}

interface TooltipProps {
  /** The trigger that opens the tooltip. */
  children: ReactNode;
  popover: ReactNode;
  variant?: 'primary' | 'secondary';
  actionType?: 'press' | 'longPress' | 'none';
  width?: number;
  containerStyle?: StyleProp<ViewStyle>;
  pointerStyle?: StyleProp<ViewStyle>;
  ref?: Ref<TooltipHandle>;
}

const POINTER = 13;

/** A tooltip that opens on press. A press anywhere closes it. */
export const Tooltip = ({
  children,
  popover,
  variant = 'primary',
  actionType = 'press',
  width,
  containerStyle,
  pointerStyle,
  ref,
}: TooltipProps) => {
  const { t } = useTranslation();
  const window = useWindowDimensions();
  const anchor = useRef<View>(null);
  const [target, setTarget] = useState<LayoutRectangle>();
  const [bubble, setBubble] = useState<LayoutRectangle>();

  const open = () =>
    anchor.current?.measureInWindow((x, y, targetWidth, height) =>
      setTarget({ x, y, width: targetWidth, height }),
    );
  const close = () => setTarget(undefined);
  useImperativeHandle(ref, () => ({ toggleTooltip: () => (target ? close() : open()) }));

  const isPrimary = variant === 'primary';
  const color = isPrimary ? colors.brandPrimary : colors.statusWarning;
  const middle = target ? target.x + target.width / 2 : 0;
  const bubbleWidth = bubble?.width ?? 0;
  const furthest = window.width - bubbleWidth - spacing.condensed;
  const left = Math.max(spacing.condensed, Math.min(middle - bubbleWidth / 2, furthest));
  const isBelow = target ? target.y + target.height + (bubble?.height ?? 0) + POINTER < window.height : true;

  return (
    <>
      <Pressable
        ref={anchor}
        role="button"
        onPress={actionType === 'press' ? open : undefined}
        onLongPress={actionType === 'longPress' ? open : undefined}
        style={styles.anchor}
      >
        {children}
      </Pressable>
      {target && (
        <Modal transparent animationType="fade" onRequestClose={close}>
          <View
            style={[
              styles.pointer,
              isBelow
                ? { top: target.y + target.height, borderBottomWidth: POINTER, borderBottomColor: color }
                : { top: target.y - POINTER, borderTopWidth: POINTER, borderTopColor: color },
              { left: middle - POINTER },
              pointerStyle,
            ]}
          />
          <View
            aria-live="polite"
            onLayout={({ nativeEvent }) => setBubble(nativeEvent.layout)}
            style={[
              styles.bubble,
              {
                backgroundColor: color,
                left,
                width,
                maxWidth: window.width - 4 * spacing.gutter,
                opacity: bubble ? 1 : 0,
              },
              isBelow
                ? { top: target.y + target.height + POINTER }
                : { top: target.y - POINTER - (bubble?.height ?? 0) },
              containerStyle,
            ]}
          >
            {isPrimary ? <View style={styles.besideClose}>{popover}</View> : popover}
            {isPrimary && <Icon name="filled-x-circle" size={18} style={styles.close} />}
          </View>
          <Pressable
            role="button"
            aria-label={t('accessibility.close')}
            onPress={close}
            style={StyleSheet.absoluteFill}
          />
        </Modal>
      )}
    </>
  );
};

const styles = StyleSheet.create({
  anchor: { minHeight: 44, justifyContent: 'center' },
  pointer: {
    position: 'absolute',
    width: 0,
    height: 0,
    borderLeftWidth: POINTER,
    borderRightWidth: POINTER,
    borderColor: 'transparent',
  },
  bubble: { position: 'absolute', borderRadius: 16, padding: spacing.condensed },
  besideClose: { paddingRight: 32 },
  close: { position: 'absolute', top: 8, right: 8, color: hexToRgba(colors.white, 0.6) },
});
