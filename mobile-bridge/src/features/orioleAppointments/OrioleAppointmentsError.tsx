import {
  getSizeFromToken,
  getSpaceFromToken,
  themedStyles,
  useTheme,
  WuiButton,
  WuiText,
} from '@wren/mobile-ui';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { SvgAssets } from '../../pictures';

interface OrioleAppointmentsErrorProps {
  isRetrying: boolean;
  onRetry: () => void;
}

export const OrioleAppointmentsError = ({ isRetrying, onRetry }: OrioleAppointmentsErrorProps) => {
  const { t } = useTranslation('oriole');
  const { theme } = useTheme();
  const styles = getStylesWithTheme(theme);
  return (
    <View role="alert" style={styles.panel}>
      <WuiText text={t('appointments.error')} style={styles.message} />
      <WuiButton
        text={t('appointments.retry')}
        buttonSize="small"
        buttonVariant="secondary"
        leftIconProps={{
          src: SvgAssets.Retry,
          size: getSizeFromToken(theme.size['size-120']),
          color: theme.colors['color-icon-brand-secondary-default'],
        }}
        isOnPressLoadingEnabled={isRetrying}
        onPress={onRetry}
      />
    </View>
  );
};

const getStylesWithTheme = themedStyles(({ spacing }) =>
  StyleSheet.create({
    panel: { alignItems: 'center', gap: getSpaceFromToken(spacing['space-120']) },
    message: { textAlign: 'center' },
  }),
);
