import { useIsLocked } from '@wren/mobile-ui';
import { use } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import { Icon } from './Icon';
import { FocusField } from './TextInput';

/** The "x" button that clears a text field. What is typed next goes into that field. */
export const ClearButton = ({ label, onPress }: { label: string; onPress: () => void }) => {
  const isLocked = useIsLocked();
  const focusField = use(FocusField);

  return (
    <Pressable
      role="button"
      aria-label={label}
      disabled={isLocked}
      onPress={() => {
        focusField();
        onPress();
      }}
      style={[styles.target, isLocked && styles.locked]}
    >
      <Icon name="filled-x-circle" color="brandPrimary" />
    </Pressable>
  );
};

const styles = StyleSheet.create({
  target: { width: 44, height: 44, margin: -10, alignItems: 'center', justifyContent: 'center' },
  locked: { opacity: 0.6 },
});
