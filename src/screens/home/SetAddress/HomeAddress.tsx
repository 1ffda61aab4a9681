import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { ListItem, Text } from '../../../components/base';
import type { PlaceDetails } from '../../../core/places/mapService';
import { useGeocode } from '../../../hooks';
import { reportPress } from './reportPress';
import { useErrorToast } from './useErrorToast';

type Part = string | null | undefined;

interface HomeAddressProps {
  address: { address1?: Part; city?: Part; state?: Part; zipCode?: Part };
  onFound: (place: PlaceDetails) => void;
}

/** Offers the address that the practice has on record. */
export const HomeAddress = ({ address, onFound }: HomeAddressProps) => {
  const { t } = useTranslation('screen-SetAddress');
  const showError = useErrorToast();
  const { address1, city, state, zipCode } = address;
  const parts = [address1, city, state].filter(Boolean);
  const isWhole = parts.length === 3;
  const { data, loading } = useGeocode([...(isWhole ? parts : []), zipCode].filter(Boolean).join(' '));
  if (!parts.length) return null;

  const choose = () => {
    reportPress('Use home address');
    if (data[0]) onFound(data[0]);
    else showError('changeAddressError');
  };

  return (
    <ListItem showChevron={false} disabled={loading} onPress={choose}>
      <View>
        <Text variant="body2" color="textSecondary">
          {t('home')}
        </Text>
        <Text variant="body1Bold">{parts.join(', ')}</Text>
      </View>
    </ListItem>
  );
};
