/*
 * Shows the message that a cancellation failed, with the same texts as the alert for a patient who
 * has already left the visit. It takes no parameters, so it can't say which visit was meant.
 */
import { getSpaceFromToken, themedStyles, useTheme, WuiFlexBox } from '@wren/mobile-ui';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';

export const CancellationErrorScreen = () => {
  const { t } = useTranslation('visits');
  const styles = getStylesWithTheme(useTheme().theme);
  return (
    <View style={styles.screen}>
      <WuiFlexBox.ErrorMessage
        title={t('cancellationError.title')}
        subTitle={t('cancellationError.subTitle')}
      />
    </View>
  );
};

const getStylesWithTheme = themedStyles(({ spacing }) =>
  StyleSheet.create({
    screen: { paddingTop: 120, paddingHorizontal: getSpaceFromToken(spacing['space-80']) },
  }),
);
