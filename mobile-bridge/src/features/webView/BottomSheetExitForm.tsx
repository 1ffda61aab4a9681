/*
 * Asks in a bottom sheet whether to leave a form. It keeps no state: the caller decides when it is
 * open and what leaving means. The critical button calls `onExit`, and the text below it only
 * closes the sheet.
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

interface BottomSheetExitFormProps {
  isOpen: boolean;
  /**
   * Serves both dismissing the sheet and choosing to continue, so it must leave the form and its
   * input untouched.
   */
  handleClose: () => void;
  /** Leaves the form and discards its input. */
  onExit: () => void;
}

/** Confirms closing a web page that has a form. */
export const BottomSheetExitForm = ({ isOpen, handleClose, onExit }: BottomSheetExitFormProps) => {
  const { t } = useTranslation('documents');
  const styles = getStylesWithTheme(useTheme().theme);
  return (
    <WuiBottomSheet isOpen={isOpen} handleClose={handleClose}>
      <View style={styles.content}>
        <WuiText role="heading" textVariant="font-heading-4" text={t('exitFormBottomSheetTitle')} />
        <WuiText textVariant="font-body-1" text={t('exitFormBottomSheetDescription')} />
        <WuiButton
          buttonVariant="critical"
          buttonSize="medium"
          text={t('exitFormBottomSheetExitButtonTitle')}
          onPress={onExit}
        />
        <WuiText
          textVariant="font-heading-4"
          text={t('exitFormBottomSheetContinueButtonTitle')}
          onPress={handleClose}
          style={styles.stay}
        />
      </View>
    </WuiBottomSheet>
  );
};

/**
 * The padding enlarges the area that can be pressed around the continue text, which isn't a button
 * component.
 */
const getStylesWithTheme = themedStyles(({ spacing }) =>
  StyleSheet.create({
    stay: { paddingVertical: 10, textAlign: 'center' },
    content: { gap: getSpaceFromToken(spacing['space-80']) },
  }),
);
