import { createMaterialTopTabNavigator } from '@react-navigation/material-top-tabs';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { IconButton, Text } from '#/components/base';
import { TopTabBar } from '#/components/partial';
import { spacing } from '#/components/theme';
import { jump, type MailboxTabRoutes } from '#/core/routing';
import { useAmwellMessaging } from '#/core/telehealth/amwellMessaging';
import { useHeaderHeight } from '#/core/useHeaderHeight';
import { reportPress } from '#/screens/mailbox/reportPress';
import { SecureMessagingMailbox } from '#/screens/mailbox/SecureMessagingMailbox/SecureMessagingMailbox';

// Declared here, not in `src/navigation`, so that the pager loads with the mailbox.
const Tabs = createMaterialTopTabNavigator<MailboxTabRoutes>();

/** The two folders of the vendor's secure messages. */
export const SecureMessagingMailboxStack = () => {
  const { t } = useTranslation('navigator-SecureMessagingMailboxStack');
  const { begin } = useAmwellMessaging();
  const headerHeight = useHeaderHeight();

  const handlePressComposeMessage = () => {
    reportPress('Compose message');
    begin();
    jump(['SecureMessagingComposerStack', 'Provider']);
  };

  return (
    <View style={[styles.screen, { paddingTop: headerHeight }]}>
      <View style={styles.titleRow}>
        <Text role="heading" variant="title1" color="textNavyBlue">
          {t('title')}
        </Text>
        <IconButton
          icon="edit"
          variant="primaryInverse"
          aria-label={t('accessibility.composeMessage')}
          onPress={handlePressComposeMessage}
        />
      </View>
      <Tabs.Navigator
        tabBar={props => <TopTabBar {...props} />}
        screenOptions={{ lazy: true }}
        backBehavior="none"
      >
        <Tabs.Screen
          name="Inbox"
          component={SecureMessagingMailbox}
          initialParams={{ mailbox: 'inbox' }}
          options={{ title: t('inbox') }}
        />
        <Tabs.Screen
          name="Sent"
          component={SecureMessagingMailbox}
          initialParams={{ mailbox: 'sent' }}
          options={{ title: t('sent') }}
        />
      </Tabs.Navigator>
    </View>
  );
};

const styles = StyleSheet.create({
  screen: { flex: 1 },
  titleRow: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: spacing.gutter,
    paddingBottom: spacing.condensed,
  },
});
