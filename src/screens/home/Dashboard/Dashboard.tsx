import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { useSelector } from 'react-redux';
import { Button, Text } from '../../../components/base';
import { colors, spacing } from '../../../components/theme';
import { actions, selectors } from '../../../core/store/auth';
import { useThunkDispatch } from '../../../core/store/useThunkDispatch';
import { ContactSupport } from './ContactSupport';
import { OutageBanner } from './OutageBanner';
import { Guest, Patient } from './Person';

/** Stands in for the dashboard: here a person signs in and out. */
export const Dashboard = () => {
  const { t } = useTranslation('placeholder-FirstPage');
  const dispatch = useThunkDispatch();
  const isSignedIn = useSelector(selectors.isAuthenticatedSelector);
  const isLoading = useSelector(selectors.isLoadingSelector);

  return (
    <SafeAreaView style={styles.page}>
      <ScrollView contentContainerStyle={styles.content}>
        <Text variant="body1Bold" color="brandPrimary">
          {t('appName')}
        </Text>
        <OutageBanner />
        {isSignedIn ? <Patient /> : <Guest />}
        {isSignedIn ? (
          <Button variant="secondary" isLoading={isLoading} onPress={() => dispatch(actions.clearAuth())}>
            {t('signOut')}
          </Button>
        ) : (
          <Button isLoading={isLoading} onPress={() => dispatch(actions.logIn())}>
            {t('signIn')}
          </Button>
        )}
        <ContactSupport />
      </ScrollView>
    </SafeAreaView>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.backgroundPrimary },
  content: { padding: spacing.gutter, gap: spacing.expanded },
});
