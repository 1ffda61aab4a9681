import { Pressable, type PressableProps, StyleSheet, View } from 'react-native';
import { Avatar, Text } from '#/components/base';
import { spacing } from '#/components/theme';
import { initialsOf } from './initialsOf';
import type { ProviderProps } from './ProviderCard';

type ProviderListItemProps = ProviderProps & Omit<PressableProps, 'style' | 'children'>;

export const ProviderListItem = ({
  name,
  photoUrl,
  specialty,
  subtitle,
  style,
  ...rest
}: ProviderListItemProps) => (
  <Pressable
    role={rest.onPress ? 'button' : undefined}
    {...rest}
    style={({ pressed }) => [styles.row, pressed && styles.pressed, style]}
  >
    <View style={styles.avatar}>
      <Avatar source={photoUrl} fallback={initialsOf(name)} />
    </View>
    <View style={styles.texts}>
      <Text variant="title3" style={styles.name}>
        {name}
      </Text>
      <Text variant="body2" color="textSecondary">
        {specialty}
      </Text>
      {subtitle}
    </View>
  </Pressable>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  pressed: { opacity: 0.8 },
  avatar: { paddingVertical: 4, paddingRight: 4 },
  texts: { flex: 1, marginLeft: 12 },
  name: { paddingVertical: spacing.base },
});
