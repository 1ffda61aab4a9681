/*
 * Shared parts of the visit's steps: a heading with an optional subtitle, and the settings of the
 * skip button.
 */
import { StyleSheet, View } from 'react-native';
import { Text } from '#/components/base';
import type { BottomButton } from '#/components/partial/BottomButtons';
import { colors, spacing } from '#/components/theme';

export const StepTitle = ({ title, subtitle }: { title: string; subtitle?: string }) => (
  <View style={styles.title}>
    <Text role="heading" variant="title2" color="textNavyBlue">
      {title}
    </Text>
    {subtitle && <Text color="textSecondary">{subtitle}</Text>}
  </View>
);

/**
 * Returns props for `BottomButtons`, not an element. `styles` is defined further down, which works
 * because it is read at the call, after the module has loaded.
 */
export const skipButton = (title: string, onPress: () => void): BottomButton => ({
  title,
  onPress,
  variant: 'text',
  style: styles.skip,
  textStyle: styles.skipText,
});

const styles = StyleSheet.create({
  title: { gap: spacing.standard, marginBottom: spacing.gutter },
  skip: { alignSelf: 'center' },
  skipText: { color: colors.brandPrimary },
});
