import { Keyboard, Platform, Pressable, StyleSheet, View } from 'react-native';
import { useTheme } from '../theme';
import WuiText from '../WuiText';

/**
 * A toolbar with a button that dismisses the keyboard; only iOS needs one. It isn't an `InputAccessoryView`, with which the
 * keyboard goes back to its letters after each digit.
 */
export const DefaultKeyboardToolbar = () => {
  const { colors } = useTheme().theme;
  if (Platform.OS !== 'ios') return null;

  return (
    <View
      style={[
        styles.bar,
        {
          backgroundColor: colors['color-background-surface-secondary-default'],
          borderColor: colors['color-border-divider'],
        },
      ]}
    >
      <Pressable role="button" onPress={Keyboard.dismiss} style={styles.done}>
        <WuiText
          text="Done"
          textVariant="font-subheading-1"
          style={{ color: colors['color-text-link-default'] }}
        />
      </Pressable>
    </View>
  );
};

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', justifyContent: 'flex-end', borderTopWidth: 1 },
  done: { minHeight: 44, justifyContent: 'center', paddingHorizontal: 16 },
});
