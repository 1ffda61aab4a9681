import { getSpaceFromToken, themedStyles, useTheme, WuiButton, WuiText } from '@wren/mobile-ui';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { SvgAssets } from '../../../pictures';

export const UpcomingVisitsError = ({ onRetry }: { onRetry: () => void }) => {
  const { t } = useTranslation('visits');
  const { theme } = useTheme();
  const styles = getStylesWithTheme(theme);
  return (
    <View role="alert" style={styles.message}>
      <WuiText text={t('upcomingVisits.sectionError')} style={styles.text} />
      <WuiButton
        text={t('retry')}
        buttonVariant="secondary"
        buttonSize="small"
        leftIconProps={{
          src: SvgAssets.Retry,
          iconSize: 'size-16',
          color: theme.colors['color-icon-brand-secondary-default'],
        }}
        onPress={onRetry}
      />
    </View>
  );
};

const getStylesWithTheme = themedStyles(({ spacing }) =>
  StyleSheet.create({
    message: { alignItems: 'center', gap: getSpaceFromToken(spacing['space-60']) },
    text: { textAlign: 'center' },
  }),
);
