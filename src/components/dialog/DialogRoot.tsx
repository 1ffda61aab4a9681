import { useCallback } from 'react';
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { Card } from '#/components/base/Card';
import { Fade } from '#/components/base/Fade';
import { Slide } from '#/components/base/Slide';
import { colors, spacing } from '#/components/theme';
import { useDialog } from '#/core/dialogs';
import { Sheet } from './Sheet';
import { useBrowserFocus } from './useBrowserFocus';

/** Renders the current dialog on top of everything, as a centred modal or a bottom sheet. */
export const DialogRoot = () => {
  const { currentDialog, hideCurrentDialog, visible } = useDialog();
  // An explicit `undefined` keeps the dialog open; only an absent field defaults to dismissable.
  const dismissable =
    !currentDialog || !('dismissable' in currentDialog) || currentDialog.dismissable === true;

  const close = useCallback(() => {
    if (visible && dismissable) hideCurrentDialog();
  }, [visible, dismissable, hideCurrentDialog]);
  const isPassive = currentDialog?.isPassive === true;
  const focusRef = useBrowserFocus(visible && !isPassive, close);

  if (!currentDialog) return null;
  const { id, content, variant, slideDuration = 250 } = currentDialog;

  return (
    <View ref={focusRef} style={[styles.layer, isPassive && styles.passive]}>
      <Fade visible={visible} style={styles.backdrop}>
        <Pressable aria-hidden focusable={false} onPress={close} style={styles.fill} />
      </Fade>
      {variant === 'sheet' ? (
        <Sheet
          key={id}
          visible={visible}
          slideDuration={slideDuration}
          dismissable={dismissable}
          onClose={close}
        >
          {content}
        </Sheet>
      ) : (
        <Slide key={id} direction="bottom" duration={slideDuration} visible={visible}>
          <SafeAreaView style={styles.safeArea}>
            <Card style={styles.card}>
              <ScrollView bounces={false} keyboardShouldPersistTaps="handled" style={styles.content}>
                {content}
              </ScrollView>
            </Card>
          </SafeAreaView>
        </Slide>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, justifyContent: 'center', overflow: 'hidden' },
  passive: { pointerEvents: 'none' },
  backdrop: { ...StyleSheet.absoluteFill, backgroundColor: colors.objectOverlay },
  fill: { flex: 1 },
  safeArea: { flexShrink: 1 },
  card: { margin: spacing.gutter, flexShrink: 1 },
  content: { flexGrow: 0 },
});
