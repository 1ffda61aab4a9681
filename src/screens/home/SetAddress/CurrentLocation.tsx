import { PERMISSION_DENIED } from '@wren/device';
import { useEffect, useEffectEvent, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Icon, ListItem, Text } from '#/components/base';
import { spacing } from '#/components/theme';
import type { PlaceDetails } from '#/core/places/mapService';
import { useGeolocation } from '#/hooks';
import { reportPress } from './reportPress';
import { useErrorToast } from './useErrorToast';

/** Offers the device's current location. */
export const CurrentLocation = ({ onFound }: { onFound: (place: PlaceDetails) => void }) => {
  const { t } = useTranslation('screen-SetAddress');
  const showError = useErrorToast();
  const { error, geocodeState, handleGeoLocationRequest } = useGeolocation();
  const [isLocating, setIsLocating] = useState(false);

  const finish = useEffectEvent(() => {
    if (geocodeState) return onFound(geocodeState);
    if (!error) return;
    setIsLocating(false);
    showError(error.code === PERMISSION_DENIED ? 'permissionError' : 'geolocationError');
  });
  useEffect(() => {
    if (geocodeState || error) finish();
  }, [geocodeState, error]);

  const locate = () => {
    reportPress('Use current location');
    setIsLocating(true);
    void handleGeoLocationRequest();
  };

  return (
    <ListItem showChevron={false} disabled={isLocating} onPress={locate}>
      <Icon name="navigation" size={16} color="brandPrimary" />
      <Text variant="body1Bold" style={{ flex: 1, marginLeft: spacing.standard }}>
        {t('useCurrentLocation')}
      </Text>
    </ListItem>
  );
};
