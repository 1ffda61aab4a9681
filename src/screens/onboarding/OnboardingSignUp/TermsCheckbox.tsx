/*
 * Renders the terms sentence beside a checkbox, with its last part as a link. The parent owns the
 * accepted state, so a press only calls `onToggle`, and opening the terms doesn't accept them.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { Checkbox, Text } from '#/components/base';
import { spacing } from '#/components/theme';

interface TermsCheckboxProps {
  isAccepted: boolean;
  onToggle: () => void;
  onOpenTerms: () => void;
}

export const TermsCheckbox = ({ isAccepted, onToggle, onOpenTerms }: TermsCheckboxProps) => {
  const { t } = useTranslation('screen-Onboarding-OnboardingSignUp');

  // The label joins both texts because the box has no text of its own, so a screen reader gets the
  // whole sentence.
  return (
    <View style={styles.row}>
      <Checkbox
        aria-label={t('termsMessageText') + t('termsLinkText')}
        checked={isAccepted}
        onPress={onToggle}
      />
      <Text variant="body2" style={styles.text}>
        {t('termsMessageText')}
        <Text
          variant="body2Bold"
          color="brandPrimary"
          textDecoration="underline"
          role="link"
          onPress={onOpenTerms}
        >
          {t('termsLinkText')}
        </Text>
      </Text>
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: spacing.standard, marginVertical: spacing.gutter },
  text: { flex: 1 },
});
