import { getSpaceFromToken, themedStyles, useTheme, WuiListItem, WuiText } from '@wren/mobile-ui';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { AnalyticEventName, AnalyticSegmentSource, useAnalytics } from '../../../analytics';
import { getChevronRightIcon } from '../../../pictures';
import { PharmacyDetailsModal } from '../../pharmacy/components';
import type { PharmacyRecord } from '../../pharmacy/records/Pharmacy';
import { joinPresent } from '../../pharmacy/records/pharmacyTexts';

/** The pharmacy that a prescription went to. */
export const PharmacyFacility = ({ pharmacyFacility }: { pharmacyFacility: PharmacyRecord }) => {
  const styles = getStylesWithTheme(useTheme().theme);
  const recordEvent = useAnalytics();
  const [isSheetVisible, setIsSheetVisible] = useState(false);
  const { name, address, city, state, zip } = pharmacyFacility;
  const cityLine = joinPresent([city, state, zip]);

  const openSheet = () => {
    recordEvent(AnalyticEventName.medicationPharmacy, { source: AnalyticSegmentSource.myHealth });
    setIsSheetVisible(true);
  };

  return (
    <>
      <PharmacyDetailsModal
        variant="view"
        pharmacy={pharmacyFacility}
        isVisible={isSheetVisible}
        onPressClose={() => setIsSheetVisible(false)}
      />
      <WuiText role="heading" text="Pharmacy" textVariant="font-subheading-1" />
      <WuiListItem
        rightIconProps={{ src: getChevronRightIcon(), size: 16 }}
        onPress={openSheet}
        containerStyle={styles.row}
      >
        {name ? <WuiText text={name} textVariant="font-subheading-2" style={styles.name} /> : null}
        {address ? <WuiText text={address} /> : null}
        {cityLine ? <WuiText text={cityLine} /> : null}
      </WuiListItem>
    </>
  );
};

const getStylesWithTheme = themedStyles(({ spacing }) =>
  StyleSheet.create({
    row: { paddingHorizontal: 0, paddingVertical: getSpaceFromToken(spacing['space-100']) },
    name: { marginBottom: getSpaceFromToken(spacing['space-20']) },
  }),
);
