import { getSpaceFromToken, useTheme, WuiBottomSheet, WuiButton, WuiText } from '@wren/mobile-ui';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';

interface ConfirmationSheetProps {
  isOpen: boolean;
  /** The cancellation is under way: there is nothing left to decide. */
  isCancelling: boolean;
  onConfirm: () => void;
  onClose: () => void;
}

export const ConfirmationSheet = ({ isOpen, isCancelling, onConfirm, onClose }: ConfirmationSheetProps) => {
  const { t } = useTranslation('visits');
  const { spacing } = useTheme().theme;
  const close = () => !isCancelling && onClose();

  return (
    <WuiBottomSheet isOpen={isOpen} handleClose={close}>
      <View style={{ gap: getSpaceFromToken(spacing['space-60']) }}>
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
          isDisabled={isCancelling}
          onPress={close}
        />
      </View>
    </WuiBottomSheet>
  );
};

const styles = StyleSheet.create({ centred: { textAlign: 'center' } });
