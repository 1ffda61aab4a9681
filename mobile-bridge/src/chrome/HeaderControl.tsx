import { WuiIcon } from '@wren/mobile-ui';
import { Pressable, StyleSheet } from 'react-native';
import type { DrawingComponent } from '../pictures';

interface HeaderControlProps {
  name: string;
  icon: DrawingComponent;
  /** The icon's size; the touch target is always 44 pt. */
  size: number;
  onPress: () => void;
  testID?: string;
}

/** An icon button at either end of a header. */
export const HeaderControl = ({ name, icon, size, onPress, testID }: HeaderControlProps) => (
  <Pressable role="button" aria-label={name} testID={testID} onPress={onPress} style={styles.control}>
    <WuiIcon.Simple src={icon} size={size} />
  </Pressable>
);

const styles = StyleSheet.create({
  control: { minWidth: 44, minHeight: 44, alignItems: 'center', justifyContent: 'center' },
});
