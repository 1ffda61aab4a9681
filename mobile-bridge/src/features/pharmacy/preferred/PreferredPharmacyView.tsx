import { type NavigationProp, useNavigation } from '@react-navigation/native';
import { getSpaceFromToken, themedStyles, useTheme, WuiButton } from '@wren/mobile-ui';
import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { AnalyticEventName, AnalyticSegmentSource, useAnalytics } from '../../../analytics';
import { useApp } from '../../../contract';
import { PharmacyNote, PharmacySummary } from '../components/PharmacySummary';
import { useDirectionOptions } from '../location/useDirectionOptions';
import { useMapLocation } from '../location/useMapLocation';
import type { PharmacyRecord } from '../records/Pharmacy';
import { formatAddress } from '../records/pharmacyTexts';
import { type PharmacyRouteParams, PharmacyStackRoutes } from '../routes';

export const PreferredPharmacyView = ({ pharmacy }: { pharmacy: PharmacyRecord }) => {
  const { t } = useTranslation('pharmacy');
  const { appContext } = useApp();
  const styles = getStylesWithTheme(useTheme().theme);
  const navigation = useNavigation<NavigationProp<PharmacyRouteParams>>();
  const recordEvent = useAnalytics();
  const { location } = useMapLocation({ ...pharmacy, placeName: pharmacy.name });
  const { showDirectionOptions } = useDirectionOptions();

  const getDirections = () => {
    recordEvent(AnalyticEventName.pharmacyDirections, { source: AnalyticSegmentSource.myHealth });
    showDirectionOptions({
      latitude: String(location?.coordinate.latitude ?? ''),
      longitude: String(location?.coordinate.longitude ?? ''),
      address: formatAddress(pharmacy),
      title: pharmacy.name ?? '',
      googlePlaceId: location?.placeId,
      titleCopyAddress: t('directionsModal.copyAddress'),
      titleCancel: t('directionsModal.cancel'),
      actionSheetTitle: t('directionsModal.title'),
      actionSheetMessage: t('directionsModal.message'),
    });
  };

  return (
    <SafeAreaView edges={['bottom']} style={styles.screen}>
      <ScrollView contentContainerStyle={[styles.content, styles[appContext]]}>
        <PharmacySummary
          pharmacy={pharmacy}
          location={location}
          addressHeading={t('address')}
          directionsButton={{ text: t('getDirections'), onPress: getDirections }}
        />
        <PharmacyNote
          heading={t('preferredPharmacy')}
          paragraphs={[t('preferredPharmacyDescription'), t('preferredPharmacyNote')]}
        />
      </ScrollView>
      <View style={styles.footer}>
        <WuiButton
          text={t('changePreferredPharmacy')}
          onPress={() => navigation.navigate(PharmacyStackRoutes.SearchScreen)}
        />
      </View>
    </SafeAreaView>
  );
};

const getStylesWithTheme = themedStyles(({ spacing }) =>
  StyleSheet.create({
    screen: { flex: 1 },
    content: { paddingHorizontal: getSpaceFromToken(spacing['space-100']) },
    wren: { paddingTop: getSpaceFromToken(spacing['space-100']) },
    kestrel: { paddingTop: getSpaceFromToken(spacing['space-40']) },
    footer: { padding: getSpaceFromToken(spacing['space-100']) },
  }),
);
