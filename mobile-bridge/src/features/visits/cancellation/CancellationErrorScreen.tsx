import { getSpaceFromToken, useTheme, WuiFlexBox } from '@wren/mobile-ui';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';

export const CancellationErrorScreen = () => {
  const { t } = useTranslation('visits');
  const { spacing } = useTheme().theme;
  return (
    <View style={[styles.screen, { paddingHorizontal: getSpaceFromToken(spacing['space-80']) }]}>
      <WuiFlexBox.ErrorMessage
        title={t('cancellationError.title')}
        subTitle={t('cancellationError.subTitle')}
      />
    </View>
  );
};

const styles = StyleSheet.create({ screen: { paddingTop: 120 } });
