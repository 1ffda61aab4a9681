import { StyleSheet, View } from 'react-native';
import { Button, Text } from '../components/base';
import { colors, spacing } from '../components/theme';

/** Stands in for the notice to a patient whose account can't be used: it signs out, as that one will. */
export const PatientFetchErrorModal = ({ signOut }: { signOut: () => void }) => (
  <View style={styles.card}>
    <Text variant="title2">We can’t open your account</Text>
    <Button title="Sign out" onPress={signOut} />
  </View>
);

const styles = StyleSheet.create({
  card: {
    flex: 1,
    justifyContent: 'center',
    gap: spacing.standard,
    padding: spacing.gutter,
    backgroundColor: colors.backgroundPrimary,
  },
});
