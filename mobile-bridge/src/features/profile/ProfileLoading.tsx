/*
 * Fills the space it is given with a large spinner that has a label for screen readers.
 */
import { ActivityIndicator, StyleSheet } from 'react-native';
import { AppColors } from '../../legacyTheme';

export const ProfileLoading = () => (
  <ActivityIndicator
    testID="loading_view"
    aria-label="Loading"
    size="large"
    color={AppColors.secondary}
    style={styles.loading}
  />
);

const styles = StyleSheet.create({ loading: { flex: 1 } });
