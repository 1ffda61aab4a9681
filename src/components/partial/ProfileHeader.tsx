import type { Ref } from 'react';
import { useTranslation } from 'react-i18next';
import { Pressable, type PressableProps, StyleSheet, type View } from 'react-native';
import { Icon, Text } from '#/components/base';
import { spacing } from '#/components/theme';

interface ProfileHeaderProps extends Omit<PressableProps, 'children' | 'style'> {
  name: string;
  ref?: Ref<View>;
}

/** The patient's name at the top of the account tab. */
export const ProfileHeader = ({ name, ...rest }: ProfileHeaderProps) => {
  const { t } = useTranslation('partial-ProfileHeader');

  return (
    <Pressable role="button" {...rest} style={styles.header}>
      <Text variant="title1" style={styles.name}>
        {name}
        {'\u00a0'}
        <Icon name="chevron-right" size={16} />
      </Text>
      <Text color="textSecondary">{t('personalInfo')}</Text>
    </Pressable>
  );
};

const styles = StyleSheet.create({
  header: { width: '100%', marginTop: spacing.gutter, marginBottom: spacing.standard },
  name: { marginBottom: spacing.condensed },
});
