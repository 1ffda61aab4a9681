import { useTranslation } from 'react-i18next';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Icon, Text } from '#/components/base';
import { colors, spacing } from '#/components/theme';
import { useUserAccount } from '#/core/account/userAccount.host';

interface StepProps {
  label: string;
  isDone?: boolean;
}

const Step = ({ label, isDone = false }: StepProps) => {
  const { t } = useTranslation('partial-OnboardingStatusList');

  return (
    <View role="listitem" style={styles.step}>
      <Text
        variant={isDone ? 'body1Bold' : 'body1'}
        color={isDone ? 'statusPositive' : 'textSecondary'}
        style={styles.label}
      >
        {label}
      </Text>
      {isDone && (
        <Icon name="check" size={20} color="statusPositive" accessible aria-label={t('accessibility.done')} />
      )}
    </View>
  );
};

interface OnboardingStatusListProps {
  style?: StyleProp<ViewStyle>;
}

/** A checklist of the sign-up's progress. */
export const OnboardingStatusList = ({ style }: OnboardingStatusListProps) => {
  const { t } = useTranslation('partial-OnboardingStatusList');
  const { data } = useUserAccount();
  const isEmailVerified = data?.viewer?.user?.account?.emailVerificationStatus === 'approved';

  return (
    <View role="list" style={style}>
      <Step label={t('stepOne')} isDone />
      <Step label={t('stepTwo')} isDone />
      <Step label={t('stepThree')} isDone={isEmailVerified} />
    </View>
  );
};

const styles = StyleSheet.create({
  step: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingVertical: spacing.standard,
    borderBottomWidth: 1,
    borderColor: colors.objectSubtle,
  },
  label: { flexShrink: 1 },
});
