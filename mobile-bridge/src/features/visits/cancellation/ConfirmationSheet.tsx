/*
 * Asks the patient to confirm a cancellation before anything is sent. The sheet holds no state of
 * its own: its owner decides whether it is open and whether the request is running, and both ways
 * of dismissing it call the same handler.
 */
import {
  getSpaceFromToken,
  themedStyles,
  useTheme,
  WuiBottomSheet,
  WuiButton,
  WuiText,
} from '@wren/mobile-ui';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';

interface ConfirmationSheetProps {
  isOpen: boolean;
  /** The request is in flight. Closing the sheet doesn't stop it. */
  isCancelling: boolean;
  onConfirm: () => void;
  onClose: () => void;
}

/**
 * While a request runs, the approval button shows its loading state and its handler ignores
 * further presses, so a second tap can't send another cancellation. The dismiss button stays
 * usable, so a slow request doesn't trap the patient in the sheet.
 */
export const ConfirmationSheet = ({ isOpen, isCancelling, onConfirm, onClose }: ConfirmationSheetProps) => {
  const { t } = useTranslation('visits');
  const styles = getStylesWithTheme(useTheme().theme);

  return (
    <WuiBottomSheet isOpen={isOpen} handleClose={onClose}>
      <View style={styles.content}>
        <WuiText
          role="heading"
          text={t('detailView.cancelSection.bottomSheet.title')}
          textVariant="font-heading-3"
          style={styles.centred}
        />
        <WuiText text={t('detailView.cancelSection.bottomSheet.message')} style={styles.centred} />
        <WuiButton
          text={t('detailView.cancelSection.bottomSheet.approvalButton')}
          buttonVariant="critical"
          buttonSize="large"
          isOnPressLoadingEnabled={isCancelling}
          onPress={() => !isCancelling && onConfirm()}
        />
        <WuiButton
          text={t('detailView.cancelSection.bottomSheet.dismissButton')}
          buttonVariant="transparent"
          buttonSize="large"
          onPress={onClose}
        />
      </View>
    </WuiBottomSheet>
  );
};

const getStylesWithTheme = themedStyles(({ spacing }) =>
  StyleSheet.create({
    centred: { textAlign: 'center' },
    content: { gap: getSpaceFromToken(spacing['space-60']) },
  }),
);
