import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { ListItem, Text } from '#/components/base';
import type { PlaceDetails } from '#/core/places/mapService';
import { geocode, useGeocode } from '#/core/places/useGeocode';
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
  const searchText = [...(isWhole ? parts : []), zipCode].filter(Boolean).join(' ');
  const { data, loading } = useGeocode(searchText);
  if (!parts.length) return null;

  const choose = async () => {
    reportPress('Use home address');
    // The first lookup may have failed while the phone was offline.
    const place = data[0] ?? (await geocode(searchText).catch(() => undefined));
    if (place) onFound(place);
    else showError('changeAddressError');
  };

  return (
    <ListItem showChevron={false} disabled={loading} onPress={choose}>
      <View style={styles.texts}>
        <Text variant="body2" color="textSecondary">
          {t('home')}
        </Text>
        <Text variant="body1Bold">{parts.join(', ')}</Text>
      </View>
    </ListItem>
  );
};

const styles = StyleSheet.create({ texts: { flex: 1 } });
