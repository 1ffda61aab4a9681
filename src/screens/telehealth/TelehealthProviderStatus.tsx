import type { AWSDKMobileAvailability } from '@wren/device';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { Icon, Text } from '#/components/base';
import { spacing } from '#/components/theme';

const available = {
  text: 'availableNow',
  glyph: 'check',
  glyphColor: 'textGreen',
  color: 'textGreen',
} as const;

const WITH_NOBODY_WAITING = {
  WEB_AVAILABLE: available,
  ON_CALL: available,
  WEB_BUSY: { text: 'availableSoon', glyph: 'clock', glyphColor: 'brandNavy', color: 'textNavyBlue' },
  OFFLINE: { text: 'offline', glyph: 'video', glyphColor: 'textSecondary', color: 'textSecondary' },
} as const;

const waiting = (count: number) =>
  ({
    text: 'amountWaiting',
    glyph: count > 1 ? 'users' : 'user',
    glyphColor: 'objectSecondary',
    color: 'textSecondary',
  }) as const;

interface TelehealthProviderStatusProps {
  visibility: AWSDKMobileAvailability;
  /** How many patients are waiting. */
  count: number;
}

export const TelehealthProviderStatus = ({ visibility, count }: TelehealthProviderStatusProps) => {
  const { t } = useTranslation('partial-TelehealthProvidersStatus');
  const { text, glyph, glyphColor, color } =
    (count === 0 && WITH_NOBODY_WAITING[visibility]) || waiting(count);

  return (
    <View style={styles.row}>
      <Icon name={glyph} size={16} color={glyphColor} />
      <Text variant="body2Medium" color={color}>
        {t(text, { count })}
      </Text>
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.condensed },
});
