import { getSpaceFromToken, NavBarHeader, useTheme, WuiButton } from '@wren/mobile-ui';
import { useTranslation } from 'react-i18next';
import { ScrollView, View } from 'react-native';
import { useAnalytics } from '../../../analytics/useAnalytics';
import { AnalyticEventName, AnalyticSegmentSource } from '../../../analytics/vocabulary';
import { useApp } from '../../../contract';
import { TallSheet } from '../../../panels/TallSheet';
import { getCloseIcon } from '../../../pictures';
import { useMapLocation } from '../location/useMapLocation';
import type { PharmacyRecord } from '../records/Pharmacy';
import { formatAddress } from '../records/pharmacyTexts';
import { PharmacyNote, PharmacySummary } from './PharmacySummary';
import { useChangePharmacy } from './useChangePharmacy';

interface PharmacyDetailsModalProps {
  pharmacy?: PharmacyRecord | null;
  isVisible: boolean;
  onPressClose: () => void;
  onPharmacyChanged?: () => void;
  /** "view" shows where a medication was dispensed; "change" offers to make the pharmacy the preferred one. */
  variant: 'view' | 'change';
}

export const PharmacyDetailsModal = ({
  pharmacy,
  isVisible,
  onPressClose,
  onPharmacyChanged,
  variant,
}: PharmacyDetailsModalProps) => {
  const { t } = useTranslation('pharmacy');
  const { appContext } = useApp();
  const inset = { padding: getSpaceFromToken(useTheme().theme.spacing['space-100']) };
  const recordEvent = useAnalytics();
  const { location } = useMapLocation({ ...pharmacy, placeName: pharmacy?.name });
  const { changeTo, isChanging, leave } = useChangePharmacy(onPharmacyChanged);
  if (!pharmacy) return null;

  const close = () => {
    // Counts as leaving: a change that is still being sent then doesn't go on to the medications.
    leave(() => {});
    // At once, because the sheet would cover the “Finishing…” of the screen beneath.
    onPressClose();
  };

  return (
    <TallSheet title={t('pharmacyDetailsModal.header')} visible={isVisible}>
      <NavBarHeader
        headerHeadingText={t('pharmacyDetailsModal.header')}
        leftIconProps={{ src: getCloseIcon(appContext), iconSize: 'size-24', 'aria-label': 'Close' }}
        onLeftIconPress={close}
      />
      <ScrollView contentContainerStyle={inset}>
        <PharmacySummary
          pharmacy={pharmacy}
          location={location}
          addressHeading={t('pharmacyDetailsModal.address')}
          directionsButton={{
            text: t('pharmacyDetailsModal.button.getDirections'),
            isDirectionButton: true,
            mapViewLat: String(location?.coordinate.latitude ?? ''),
            mapViewLon: String(location?.coordinate.longitude ?? ''),
            mapViewPlaceId: location?.placeId,
            mapViewAddr: formatAddress(pharmacy),
            mapViewTitle: pharmacy.name ?? '',
            onPress: () =>
              recordEvent(AnalyticEventName.pharmacyDirections, {
                source: AnalyticSegmentSource.myHealth,
              }),
          }}
        />
        {variant === 'view' && (
          <>
            <PharmacyNote
              heading={t('pharmacyDetailsModal.pharmacyInformation.header')}
              paragraphs={[t('pharmacyDetailsModal.pharmacyInformation.description')]}
            />
            <PharmacyNote
              heading={t('pharmacyDetailsModal.prescriptionTransfers.header')}
              paragraphs={[t('pharmacyDetailsModal.prescriptionTransfers.description')]}
            />
          </>
        )}
      </ScrollView>
      {variant === 'change' && (
        <View style={inset}>
          <WuiButton
            text={t('pharmacyDetailsModal.button.setPreferredPharmacy')}
            isOnPressLoadingEnabled={isChanging}
            onPress={() => changeTo(pharmacy)}
          />
        </View>
      )}
    </TallSheet>
  );
};
