import { getSpaceFromToken, useTheme, WuiButton, WuiText } from '@wren/mobile-ui';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { SvgAssets } from '../../../pictures';

export const UpcomingVisitsError = ({ onRetry }: { onRetry: () => void }) => {
  const { t } = useTranslation('visits');
  const { colors, spacing } = useTheme().theme;
  return (
    <View role="alert" style={[styles.message, { gap: getSpaceFromToken(spacing['space-60']) }]}>
      <WuiText text={t('upcomingVisits.sectionError')} style={styles.text} />
      <WuiButton
        text={t('retry')}
        buttonVariant="secondary"
        buttonSize="small"
        leftIconProps={{
          src: SvgAssets.Retry,
          iconSize: 'size-16',
          color: colors['color-icon-brand-secondary-default'],
        }}
        onPress={onRetry}
      />
    </View>
  );
};

const styles = StyleSheet.create({ message: { alignItems: 'center' }, text: { textAlign: 'center' } });
