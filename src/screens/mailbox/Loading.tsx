import { StyleSheet, View } from 'react-native';
import { Spinner } from '../../components/base';

export const Loading = () => (
  <View style={styles.centre}>
    <Spinner />
  </View>
);

const styles = StyleSheet.create({ centre: { flex: 1, alignItems: 'center', justifyContent: 'center' } });
