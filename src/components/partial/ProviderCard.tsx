import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Avatar, Card, Flex, Text } from '#/components/base';
import { spacing } from '#/components/theme';
import { initialsOf } from './initialsOf';

export interface ProviderProps {
  name: string;
  photoUrl?: string | null;
  specialty?: string | null;
  subtitle?: ReactNode;
  style?: StyleProp<ViewStyle>;
}

export const ProviderCard = ({ name, photoUrl, specialty, subtitle, style }: ProviderProps) => (
  <Card variant="primary" style={style}>
    <Flex flexDirection="row" alignItems="center">
      <Avatar source={photoUrl} fallback={initialsOf(name)} style={styles.avatar} />
      <View style={styles.texts}>
        <Text variant="body1Bold" color="textNavyBlue" style={styles.name}>
          {name}
        </Text>
        <Text variant="body2" color="textSecondary">
          {specialty}
        </Text>
        {subtitle}
      </View>
    </Flex>
  </Card>
);

const styles = StyleSheet.create({
  avatar: { marginRight: spacing.standard },
  texts: { flex: 1 },
  name: { paddingVertical: spacing.base },
});
