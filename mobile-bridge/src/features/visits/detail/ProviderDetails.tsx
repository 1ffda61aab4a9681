import { getSpaceFromToken, themedStyles, useTheme, WuiAvatar, WuiText } from '@wren/mobile-ui';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import type { Appointment } from '../records/Appointment';
import { DetailSection } from './DetailSection';

export const ProviderDetails = ({ provider }: { provider: NonNullable<Appointment['provider']> }) => {
  const { t } = useTranslation('visits');
  const styles = getStylesWithTheme(useTheme().theme);
  return (
    <DetailSection title={t('detailView.providerSection.title')}>
      <View style={styles.row}>
        {provider.imageUrl && <WuiAvatar source={provider.imageUrl} size="m" />}
        <View style={styles.texts}>
          {provider.displayName && <WuiText text={provider.displayName} textVariant="font-subheading-1" />}
          {provider.specialty && <WuiText text={provider.specialty} textVariant="font-body-2" />}
        </View>
      </View>
    </DetailSection>
  );
};

const getStylesWithTheme = themedStyles(({ spacing }) =>
  StyleSheet.create({
    row: { flexDirection: 'row', alignItems: 'center', gap: getSpaceFromToken(spacing['space-60']) },
    texts: { flex: 1 },
  }),
);
