import { useTranslation } from 'react-i18next';
import { Icon, ListItem, Text } from '#/components/base';
import { spacing } from '#/components/theme';
import type { PlaceDetails } from '#/core/places/mapService';
import { useCurrentPlace } from '#/hooks/useCurrentPlace';
import { reportPress } from './reportPress';
import { useErrorToast } from './useErrorToast';

/** Offers the device's current location. */
export const CurrentLocation = ({ onFound }: { onFound: (place: PlaceDetails) => void }) => {
  const { t } = useTranslation('screen-SetAddress');
  const { isLocating, locate } = useCurrentPlace({ onFound, onFailure: useErrorToast() });

  const choose = () => {
    reportPress('Use current location');
    void locate();
  };

  return (
    <ListItem showChevron={false} disabled={isLocating} onPress={choose}>
      <Icon name="navigation" size={16} color="brandPrimary" />
      <Text variant="body1Bold" style={{ flex: 1, marginLeft: spacing.standard }}>
        {t('useCurrentLocation')}
      </Text>
    </ListItem>
  );
};
