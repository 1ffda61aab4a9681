import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { Button, Text } from '#/components/base';
import { defaultTheme } from '#/components/theme';
import { usePending } from './usePending';

interface PatientFetchErrorModalProps {
  signOut: () => Promise<void>;
}

/**
 * Blocks the app when the patient's record can't be used; the only action is to sign out. It isn't a native modal: iOS
 * shows none while another one closes, and the page of the sign-out opens above it.
 */
export const PatientFetchErrorModal = ({ signOut }: PatientFetchErrorModalProps) => {
  const { t } = useTranslation('partial-PatientFetchErrorModal');
  const { isPending, track } = usePending();

  return (
    <View role="alertdialog" aria-modal aria-label={t('title')} style={styles.backdrop}>
      <View style={styles.card}>
        <Text variant="title1" role="heading" textAlign="center">
          {t('title')}
        </Text>
        <Text color="textSecondary" textAlign="center">
          {t('subText')}
        </Text>
        <Button title={t('signOut')} isLoading={isPending} onPress={() => track(signOut())} />
      </View>
    </View>
  );
};

const { colors, shadows, spacing } = defaultTheme;

const styles = StyleSheet.create({
  backdrop: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.objectOverlay,
  },
  card: {
    width: '80%',
    maxWidth: 400,
    gap: spacing.standard,
    padding: spacing.gutter,
    borderRadius: 20,
    backgroundColor: colors.backgroundPrimary,
    ...shadows.small,
  },
});
