import { StyleSheet, View } from 'react-native';
import { ListItem, Text } from '#/components/base';
import { colors, spacing } from '#/components/theme';
import { extractAddress } from '#/core/places/extractAddress';
import type { PlaceDetails } from '#/core/places/mapService';

interface MatchesProps {
  places: PlaceDetails[];
  onChoose: (place: PlaceDetails) => void;
}

const labelOf = ({ address_components }: PlaceDetails) => {
  const { line1, city, state } = extractAddress(address_components);
  return [line1, city, state].filter(Boolean).join(', ');
};

/** The places that match a typed address. */
export const Matches = ({ places, onChoose }: MatchesProps) =>
  places.length > 0 && (
    <View style={styles.card}>
      {places.map((place, at) => (
        <ListItem
          key={place.place_id}
          showChevron={false}
          showBorder={at < places.length - 1}
          onPress={() => onChoose(place)}
        >
          <Text>{labelOf(place)}</Text>
        </ListItem>
      ))}
    </View>
  );

const styles = StyleSheet.create({
  card: {
    paddingHorizontal: spacing.standard,
    borderRadius: 16,
    backgroundColor: colors.backgroundPrimary,
  },
});
