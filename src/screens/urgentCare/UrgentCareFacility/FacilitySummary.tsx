/*
 * Shows where a centre is and how to reach it: a map, its name, its address with the distance, and
 * a phone link. Each part depends on its own data, so a centre without coordinates or a phone
 * number loses only what needs them.
 */
import { PinMap } from '@wren/device';
import { useTranslation } from 'react-i18next';
import { Pressable, StyleSheet } from 'react-native';
import { locationPin } from '#/asset/img/index.generated';
import { Flex, Text } from '#/components/base';
import { formatPhone } from '#/components/forms/formatPhone';
import { spacing } from '#/components/theme';
import type { Facility } from '#/core/facilities/facility.host';
import { useMilesAway } from '#/core/places/useMilesAway';
import { settings } from '#/core/settings';
import { callNumber } from '#/core/support/callNumber';
import { addressLine } from './addressLine';
import { reportPress } from './reportPress';

/** A centre's address and phone number. */
export const FacilitySummary = ({ facility }: { facility: Facility }) => {
  const { t } = useTranslation('screen-UrgentCareFacility');
  const { id, address, contactInfo, coordinates, facilityNameLong } = facility;
  const miles = useMilesAway(coordinates);
  // The map wants `latitude` and `longitude` where the facility has `lat` and `lng`. Missing
  // coordinates stay falsy here, which leaves out the map.
  const coordinate = coordinates && { latitude: coordinates.lat, longitude: coordinates.lng };
  // An empty number counts as missing. The ternary below turns it into null, where `&&` would put
  // the empty string itself outside a Text.
  const phoneNumber = contactInfo?.phoneNumber;

  const call = (number: string) => {
    reportPress('Phone number', id);
    void callNumber(number);
  };

  return (
    <Flex gap={1}>
      {coordinate && (
        <PinMap
          label={t('accessibility.map', { name: facilityNameLong })}
          region={{ ...coordinate, latitudeDelta: 0.01, longitudeDelta: 0.01 }}
          pin={{ coordinate, picture: locationPin, size: 32 }}
          service={settings.maps}
          style={styles.map}
        />
      )}
      <Text variant="title2" role="heading">
        {facilityNameLong}
      </Text>
      <Text>
        {addressLine(address)}
        {miles !== undefined && <Text color="textSecondary">{t('miAway', { miles })}</Text>}
      </Text>
      {phoneNumber ? (
        <Pressable role="link" onPress={() => call(phoneNumber)} style={styles.phone}>
          <Text variant="body1Bold" color="brandPrimary">
            {formatPhone(phoneNumber)}
          </Text>
        </Pressable>
      ) : null}
    </Flex>
  );
};

/**
 * The map's height is 0.48 of its width, so 350 wide gives 168 high; at 250 the ratio would give
 * 120 and the minimum of 140 applies. `alignSelf` keeps the pressable area of the phone link from
 * stretching across the whole row.
 */
const styles = StyleSheet.create({
  map: {
    width: '100%',
    aspectRatio: 1 / 0.48,
    minHeight: 140,
    marginBottom: spacing.standard,
    borderRadius: 16,
    overflow: 'hidden',
  },
  phone: { minHeight: 44, alignSelf: 'flex-start', justifyContent: 'center' },
});
