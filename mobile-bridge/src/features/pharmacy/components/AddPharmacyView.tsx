import {
  Banner,
  getBorderRadiusFromToken,
  getSpaceFromToken,
  themedStyles,
  useTheme,
  WuiButton,
  WuiText,
} from '@wren/mobile-ui';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { AppContextType, useApp } from '../../../contract';
import { PharmacyStackRoutes } from '../routes';
import { useOpenPharmacy } from '../useOpenPharmacy';

export const AddPharmacyView = () => {
  const { t } = useTranslation('pharmacy');
  const isKestrel = useApp().appContext === AppContextType.kestrel;
  const styles = getStylesWithTheme(useTheme().theme);
  const openSearch = useOpenPharmacy(PharmacyStackRoutes.SearchScreen);

  return (
    <View style={styles.block}>
      <Banner flexDirection="column" containerStyle={styles.banner}>
        <WuiText
          role="heading"
          text={t('noPreferedPharmacy')}
          textVariant="font-heading-4"
          style={styles.heading}
        />
        <WuiText text={t('addYourPreferedPharmacy')} textVariant="font-body-2" style={styles.description} />
        <WuiButton
          buttonVariant={isKestrel ? 'secondary' : 'primary'}
          buttonSize="medium"
          text={t('addPharmacy')}
          onPress={openSearch}
        />
      </Banner>
    </View>
  );
};

const getStylesWithTheme = themedStyles(({ border, colors, spacing }) =>
  StyleSheet.create({
    block: {
      paddingHorizontal: getSpaceFromToken(spacing['space-80']),
      paddingVertical: getSpaceFromToken(spacing['space-100']),
      backgroundColor: 'white',
    },
    banner: {
      paddingVertical: getSpaceFromToken(spacing['space-100']),
      borderRadius: getBorderRadiusFromToken(border.radius['border-radius-80']),
      backgroundColor: colors['color-background-surface-info-secondary-default'],
    },
    heading: { textAlign: 'center' },
    description: { textAlign: 'center', color: colors['color-text-secondary'] },
  }),
);
