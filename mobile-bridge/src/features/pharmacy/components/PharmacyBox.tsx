import {
  getBorderRadiusFromToken,
  getSpaceFromToken,
  themedStyles,
  useTheme,
  WuiText,
} from '@wren/mobile-ui';
import { useTranslation } from 'react-i18next';
import { Pressable, StyleSheet, View } from 'react-native';
import { AppContextType, useApp } from '../../../contract';
import { SvgAssets } from '../../../pictures';
import type { PreferredPharmacy } from '../records/Pharmacy';
import { joinPresent } from '../records/pharmacyTexts';
import { PharmacyStackRoutes } from '../routes';
import { useOpenPharmacy } from '../useOpenPharmacy';
import { AddPharmacyView } from './AddPharmacyView';

const chains = [
  { word: 'walgreens', Logo: SvgAssets.WalgreensLogo },
  { word: 'cvs', Logo: SvgAssets.CVSLogo },
  { word: 'rite aid', Logo: SvgAssets.RiteAidLogo },
];

const PharmacyLogo = ({ name }: { name: string }) => {
  const isWren = useApp().appContext === AppContextType.wren;
  const chain = chains.find(({ word }) => name.toLowerCase().includes(word));
  if (chain) return <chain.Logo width={48} height={48} />;
  return <SvgAssets.PharmacyDefault width={48} height={48} fill={isWren ? '#17335B' : '#D80032'} />;
};

/** The card of the preferred pharmacy, or the invitation to choose one. */
export const PharmacyBox = ({ preferredPharmacy }: { preferredPharmacy?: PreferredPharmacy | null }) => {
  const { t } = useTranslation('pharmacy');
  const isKestrel = useApp().appContext === AppContextType.kestrel;
  const styles = getStylesWithTheme(useTheme().theme);
  const openDetails = useOpenPharmacy(PharmacyStackRoutes.PrefferedPharmacyDetailsScreen);
  if (!preferredPharmacy) return <AddPharmacyView />;

  const { clinicalProviderName, address, city, state } = preferredPharmacy;
  const name = clinicalProviderName ?? '';
  return (
    <Pressable role="button" onPress={openDetails} style={[styles.card, isKestrel && styles.kestrelCard]}>
      <PharmacyLogo name={name} />
      <View style={styles.texts}>
        <WuiText text={t('myPharmacy')} textVariant="font-body-2" />
        <WuiText text={name} textVariant="font-subheading-1" numberOfLines={1} />
        <WuiText
          text={joinPresent([address, city, state])}
          textVariant="font-body-2"
          numberOfLines={1}
          style={styles.address}
        />
      </View>
    </Pressable>
  );
};

const getStylesWithTheme = themedStyles(({ border, colors, spacing }) =>
  StyleSheet.create({
    card: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: getSpaceFromToken(spacing['space-80']),
      margin: getSpaceFromToken(spacing['space-100']),
      padding: getSpaceFromToken(spacing['space-80']),
      borderWidth: 1,
      borderColor: colors['color-border-secondary-default'],
      borderRadius: getBorderRadiusFromToken(border.radius['border-radius-80']),
      backgroundColor: 'white',
    },
    kestrelCard: { borderColor: '#D6D7D9' },
    texts: { flex: 1 },
    address: { color: colors['color-text-secondary'] },
  }),
);
