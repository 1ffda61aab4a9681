import { StyleSheet, View } from 'react-native';
import { Avatar, Icon, ListItem, type ListItemProps, Text } from '#/components/base';
import { spacing } from '#/components/theme';

export interface Pharmacy {
  name: string;
  type?: string | null;
  address: { line1?: string | null; city?: string | null; state?: string | null };
}

interface PharmacyListItemProps extends Pick<ListItemProps, 'disabled' | 'isLoading' | 'style'> {
  pharmacy: Pharmacy;
  onPressPharmacy: () => void;
}

export const PharmacyListItem = ({ pharmacy, onPressPharmacy, ...rest }: PharmacyListItemProps) => {
  const { name, type, address } = pharmacy;
  const place = type === 'Retail' ? address.line1 : [address.city, address.state].filter(Boolean).join(', ');

  return (
    <ListItem {...rest} onPress={onPressPharmacy}>
      <Avatar size="small" fallback={<Icon name="filled-location-pin" color="textNavyBlue" size={24} />} />
      <View style={styles.texts}>
        <Text fontSize="title3" numberOfLines={1}>
          {name}
        </Text>
        <Text variant="body2" color="textSecondary" style={styles.place}>
          {place}
        </Text>
      </View>
    </ListItem>
  );
};

const styles = StyleSheet.create({
  texts: { flex: 1, marginLeft: spacing.standard, marginRight: spacing.condensed },
  place: { marginTop: spacing.base },
});
