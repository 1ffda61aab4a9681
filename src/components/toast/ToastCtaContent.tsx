/*
 * Stacks a toast's title above an underlined text button. A press is only passed on to
 * `onPressCta`; nothing here hides the toast.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { Text } from '#/components/base/Text';
import { spacing } from '#/components/theme';

interface ToastCtaContentProps {
  title: string;
  cta: string;
  onPressCta: () => void;
}

/** The content of a toast with an action button. */
export const ToastCtaContent = ({ title, cta, onPressCta }: ToastCtaContentProps) => (
  <View style={styles.box}>
    <Text color="brandNavy">{title}</Text>
    <Pressable role="button" onPress={onPressCta} style={styles.target}>
      <Text variant="body1Bold" color="brandNavy" textDecoration="underline">
        {cta}
      </Text>
    </Pressable>
  </View>
);

/**
 * The minimum height of 44 makes the touch area taller than the text, which stays centred in it.
 */
const styles = StyleSheet.create({
  box: { paddingVertical: spacing.base },
  target: { minHeight: 44, justifyContent: 'center' },
});
