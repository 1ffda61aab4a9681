/*
 * Draws an icon as a button. The icon carries no text, so a screen reader announces the name
 * instead.
 */
import { WuiIcon } from '@wren/mobile-ui';
import { Pressable, StyleSheet } from 'react-native';
import type { DrawingComponent } from '../../pictures';

interface HeaderControlProps {
  name: string;
  icon: DrawingComponent;
  size: number;
  onPress: () => void;
}

export const HeaderControl = ({ name, icon, size, onPress }: HeaderControlProps) => (
  <Pressable role="button" aria-label={name} onPress={onPress} style={styles.control}>
    <WuiIcon.Simple src={icon} size={size} />
  </Pressable>
);

/**
 * The press area is at least 44 by 44, even around an icon of size 18.
 */
const styles = StyleSheet.create({
  control: { minWidth: 44, minHeight: 44, alignItems: 'center', justifyContent: 'center' },
});
