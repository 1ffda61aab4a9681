/*
 * Shows an icon, a heading and a subtitle in the middle of a step. It keeps no state and renders
 * the texts as given, so callers translate them first.
 */
import { StyleSheet, View } from 'react-native';
import { Icon, Text } from '#/components/base';
import type { GlyphName } from '#/components/base/Icon';
import { spacing } from '#/components/theme';

interface StepMessageProps {
  icon: GlyphName;
  title: string;
  subtitle: string;
}

/** The centred content of an onboarding step without fields. */
export const StepMessage = ({ icon, title, subtitle }: StepMessageProps) => (
  <View style={styles.message}>
    <Icon name={icon} size={95} color="brandPrimary" />
    <Text variant="title1" role="heading" textAlign="center">
      {title}
    </Text>
    <Text textAlign="center">{subtitle}</Text>
  </View>
);

/**
 * `flexGrow` takes up the spare height of the parent, without which `justifyContent` would have no
 * room to centre in.
 */
const styles = StyleSheet.create({
  message: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: spacing.standard },
});
