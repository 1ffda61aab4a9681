import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '#/components/base';
import { spacing } from '#/components/theme';

export const FilterSection = ({ title, children }: { title: string; children: ReactNode }) => (
  <View>
    <Text variant="title3" role="heading" numberOfLines={1} style={styles.title}>
      {title}
    </Text>
    {children}
  </View>
);

const styles = StyleSheet.create({ title: { marginBottom: spacing.standard } });
