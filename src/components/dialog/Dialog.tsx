import { type ReactNode, useEffect } from 'react';
import { BackHandler, Keyboard, Platform, StyleSheet, View } from 'react-native';
import { Button, type ButtonProps } from '#/components/base/Button';
import { Text } from '#/components/base/Text';
import { dialog } from '#/components/theme';
import { useSetAccessibilityFocus } from '#/core/accessibility';

export interface DialogProps {
  title?: string;
  subTitle?: string;
  children?: ReactNode;
  confirmLabel?: string;
  onConfirm?: () => void;
  /** Rendered between the two buttons. */
  extraButton?: ReactNode;
  cancelLabel?: string;
  onCancel?: () => void;
  cancelVariant?: ButtonProps['variant'];
  /** False keeps the dialog open when the phone's back button is pressed. */
  dismissable?: boolean;
  /** Ignores presses on both buttons while the confirmed action is pending. */
  isBusy?: boolean;
}

/** A confirmation or alert dialog. Its buttons don't hide it: the caller does. */
export const Dialog = ({
  title,
  subTitle,
  children,
  confirmLabel,
  onConfirm,
  extraButton,
  cancelLabel,
  onCancel,
  cancelVariant = 'text',
  dismissable = true,
  isBusy,
}: DialogProps) => {
  const { focusRef, setFocus } = useSetAccessibilityFocus();

  useEffect(() => {
    const timer = setTimeout(setFocus, 100);
    return () => clearTimeout(timer);
  }, [setFocus]);

  useEffect(() => {
    // The keyboard would hide the second button.
    if (Platform.OS !== 'web') Keyboard.dismiss();
  }, []);

  useEffect(() => {
    if (Platform.OS === 'web') return;
    const listener = BackHandler.addEventListener('hardwareBackPress', () => !dismissable);
    return () => listener.remove();
  }, [dismissable]);

  return (
    <View role={title ? 'dialog' : undefined} aria-label={title} style={dialog.wrapper}>
      <Text ref={focusRef} role="heading" variant="title2" textAlign="center">
        {title}
      </Text>
      {Boolean(subTitle) && (
        <Text color="textSecondary" textAlign="center" style={dialog.subheader}>
          {subTitle}
        </Text>
      )}
      {children}
      <View style={dialog.buttonWrapper}>
        <Button isLoading={isBusy} onPress={onConfirm}>
          {confirmLabel}
        </Button>
        {extraButton}
        {onCancel && cancelLabel && (
          <Button
            variant={cancelVariant}
            isDisabled={isBusy}
            onPress={onCancel}
            style={[dialog.buttonBottom, cancelVariant === 'text' && styles.centred]}
          >
            {cancelLabel}
          </Button>
        )}
      </View>
    </View>
  );
};

const styles = StyleSheet.create({ centred: { alignSelf: 'center' } });
