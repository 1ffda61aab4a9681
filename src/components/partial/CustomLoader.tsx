import { StyleSheet, View } from 'react-native';
import { Spinner, Text } from '#/components/base';
import { colors, spacing } from '#/components/theme';

/** A loading overlay that covers its parent. */
export const CustomLoader = ({ title, subtitle }: { title?: string; subtitle?: string }) => (
  <View style={styles.cover}>
    <Spinner size={48} />
    <Text variant="title1" color="textPrimary" textAlign="center" style={styles.title}>
      {title}
    </Text>
    <Text textAlign="center" style={styles.subtitle}>
      {subtitle}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  cover: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.backgroundPrimary,
  },
  title: { marginTop: 40 },
  subtitle: { marginTop: spacing.standard },
});
