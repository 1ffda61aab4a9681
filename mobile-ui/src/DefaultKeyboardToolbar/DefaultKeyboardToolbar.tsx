import { InputAccessoryView, Keyboard, Platform, Pressable, StyleSheet, View } from 'react-native';
import { useTheme } from '../theme';
import WuiText from '../WuiText';

/** Pass this as a text input's `inputAccessoryViewID` to show the toolbar. */
export const DEFAULT_KEYBOARD_TOOLBAR = 'DEFAULT_KEYBOARD_TOOLBAR';

/** A keyboard toolbar with a dismiss button; only iOS needs one. */
export const DefaultKeyboardToolbar = () => {
  const { colors } = useTheme().theme;
  if (Platform.OS !== 'ios') return null;

  return (
    <InputAccessoryView nativeID={DEFAULT_KEYBOARD_TOOLBAR}>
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
    </InputAccessoryView>
  );
};

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', justifyContent: 'flex-end', borderTopWidth: 1 },
  done: { minHeight: 44, justifyContent: 'center', paddingHorizontal: 16 },
});
