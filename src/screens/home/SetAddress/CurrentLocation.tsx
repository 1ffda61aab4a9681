import { PERMISSION_DENIED } from '@wren/device';
import { useEffect, useEffectEvent } from 'react';
import { useTranslation } from 'react-i18next';
import { Icon, ListItem, Text } from '#/components/base';
import { usePending } from '#/components/partial/usePending';
import { spacing } from '#/components/theme';
import type { PlaceDetails } from '#/core/places/mapService';
import { useGeolocation } from '#/core/places/useGeolocation';
import { reportPress } from './reportPress';
import { useErrorToast } from './useErrorToast';

/** Offers the device's current location. */
export const CurrentLocation = ({ onFound }: { onFound: (place: PlaceDetails) => void }) => {
  const { t } = useTranslation('screen-SetAddress');
  const showError = useErrorToast();
  const { error, geocodeState, handleGeoLocationRequest } = useGeolocation();
  const { isPending: isLocating, track } = usePending();

  const onLocated = useEffectEvent(onFound);
  useEffect(() => {
    if (geocodeState) onLocated(geocodeState);
  }, [geocodeState]);

  const onNotLocated = useEffectEvent((code: number) =>
    showError(code === PERMISSION_DENIED ? 'permissionError' : 'geolocationError'),
  );
  useEffect(() => {
    if (error) onNotLocated(error.code);
  }, [error]);

  const locate = () => {
    reportPress('Use current location');
    void track(handleGeoLocationRequest());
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
