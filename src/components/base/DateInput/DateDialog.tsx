import { Modal } from '@wren/device';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { Button } from '#/components/base/Button';
import { colors, spacing } from '#/components/theme';
import { DateControl } from './DateControl';
import type { DateDialogProps } from './DateDialog.types';

/** The native date wheel, or the browser's date input, in a modal with confirm and cancel buttons. */
export const DateDialog = ({
  value,
  cancelText,
  confirmText,
  onCancel,
  onConfirm,
  ...control
}: DateDialogProps) => {
  const { t } = useTranslation('base-DateInput');
  const [date, setDate] = useState<Date | undefined>(value);

  return (
    <Modal transparent animationType="fade" aria-label={control.title} onRequestClose={onCancel}>
      <View style={styles.backdrop}>
        <View style={styles.card}>
          <DateControl {...control} value={value} onChange={setDate} />
          <View style={styles.buttons}>
            <Button variant="secondary" onPress={onCancel} style={styles.button}>
              {cancelText || t('cancelTextIos')}
            </Button>
            <Button
              variant="primary"
              isDisabled={!date}
              onPress={() => date && onConfirm(date)}
              style={styles.button}
            >
              {confirmText || t('confirmTextIos')}
            </Button>
          </View>
        </View>
      </View>
    </Modal>
  );
};

const styles = StyleSheet.create({
  backdrop: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    padding: spacing.condensed,
    backgroundColor: colors.objectOverlay,
  },
  card: {
    width: '100%',
    maxWidth: 352,
    padding: spacing.standard,
    gap: spacing.gutter,
    borderRadius: 16,
    backgroundColor: colors.backgroundPrimary,
  },
  buttons: { flexDirection: 'row', alignItems: 'center', gap: spacing.standard },
  button: { flex: 1 },
});
