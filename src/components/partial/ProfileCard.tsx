import { Pressable, type PressableProps, StyleSheet, View } from 'react-native';
import { Icon, IconRoundRect, Text } from '#/components/base';
import type { GlyphName } from '#/components/base/Icon';
import { colors, spacing } from '#/components/theme';

interface ProfileCardProps extends Omit<PressableProps, 'children' | 'style'> {
  icon: GlyphName;
  title: string;
  badge?: string | number;
  /** Only keeps the row's place, while it isn't known whether the row is offered. */
  isHeld?: boolean;
}

/** A row of the account menu. The sign-out row has no chevron. */
export const ProfileCard = ({ icon, title, badge, isHeld = false, ...rest }: ProfileCardProps) => {
  const isSignOut = icon === 'log-out';

  return (
    <Pressable
      role="button"
      disabled={isHeld}
      aria-hidden={isHeld}
      {...rest}
      style={[styles.row, isHeld && styles.held]}
    >
      <IconRoundRect
        iconName={icon}
        iconColor={isSignOut ? 'objectSecondary' : 'brandSecondary'}
        backgroundColor={isSignOut ? 'transparent' : 'brandSecondaryLight'}
      />
      <Text variant="title3" style={styles.title}>
        {title}
      </Text>
      {badge ? (
        <View style={styles.badge}>
          <Text variant="body1Bold" color="white" textAlign="center">
            {badge}
          </Text>
        </View>
      ) : null}
      {!isSignOut && <Icon name="chevron-right" size={16} />}
    </Pressable>
  );
};

const styles = StyleSheet.create({
  row: { width: '100%', flexDirection: 'row', alignItems: 'center', paddingVertical: 20 },
  held: { opacity: 0 },
  title: { flex: 1, marginHorizontal: spacing.standard },
  badge: {
    width: 40,
    height: 40,
    borderRadius: 20,
    marginRight: spacing.standard,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.brandSecondary,
  },
});
