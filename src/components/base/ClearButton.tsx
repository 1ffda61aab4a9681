import { useIsLocked } from '@wren/mobile-ui';
import { Pressable, StyleSheet } from 'react-native';
import { Icon } from './Icon';

/** The "x" button that clears a text field. */
export const ClearButton = ({ label, onPress }: { label: string; onPress: () => void }) => (
  <Pressable
    role="button"
    aria-label={label}
    disabled={useIsLocked()}
    onPress={onPress}
    style={styles.target}
  >
    <Icon name="filled-x-circle" color="brandPrimary" />
  </Pressable>
);

const styles = StyleSheet.create({
  target: { width: 44, height: 44, margin: -10, alignItems: 'center', justifyContent: 'center' },
});
