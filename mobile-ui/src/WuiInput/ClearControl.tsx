import { Pressable, StyleSheet } from 'react-native';
import { InfoClose } from '../assets/png/index.generated';
import { useTheme } from '../theme';
import WuiIcon from '../WuiIcon';

/** The "x" button that clears a search field. */
export const ClearControl = ({ onPress }: { onPress: () => void }) => {
  const { theme } = useTheme();

  return (
    <Pressable testID="cross-icon" role="button" aria-label="Clear" onPress={onPress} style={styles.control}>
      <WuiIcon.Simple src={InfoClose} iconSize="size-14" color={theme.colors['color-icon-default']} />
    </Pressable>
  );
};

const styles = StyleSheet.create({
  control: { width: 44, alignSelf: 'stretch', minHeight: 44, alignItems: 'center', justifyContent: 'center' },
});
