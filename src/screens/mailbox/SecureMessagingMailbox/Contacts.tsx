import type { AWSDKContact } from '@wren/device';
import { useTranslation } from 'react-i18next';
import { FlatList, Platform, Pressable, StyleSheet, View } from 'react-native';
import { Text } from '#/components/base';
import { spacing } from '#/components/theme';
import { jump } from '#/core/routing';
import { useAmwellMessaging } from '#/core/telehealth/amwellMessaging';
import { InitialsAvatar } from '#/screens/mailbox/InitialsAvatar';
import { reportPress } from '#/screens/mailbox/reportPress';

/** The providers to whom the patient may write. */
export const Contacts = ({ contacts }: { contacts: AWSDKContact[] }) => {
  const { t } = useTranslation('screen-SecureMessagingMailbox');
  const { begin } = useAmwellMessaging();

  const handlePressContact = ({ hash, name }: AWSDKContact) => {
    reportPress('Provider', { provider_id: hash });
    begin({ recipientHash: hash, recipientName: name });
    jump(['SecureMessagingComposerStack', 'Topic']);
  };

  return (
    <View style={styles.block}>
      <Text role="heading" variant="title3">
        {t('personalProviders')}
      </Text>
      <FlatList
        horizontal
        data={contacts}
        keyExtractor={({ hash }) => hash}
        initialNumToRender={8}
        // A mouse can't swipe, so it needs the scrollbar.
        showsHorizontalScrollIndicator={Platform.OS === 'web'}
        contentContainerStyle={styles.row}
        renderItem={({ item }) => (
          <Pressable
            role="button"
            aria-label={t('accessibility.sendMessageToProvider', { providerName: item.name })}
            onPress={() => handlePressContact(item)}
            style={styles.contact}
          >
            <InitialsAvatar name={item.name} />
            <Text variant="navigation" textAlign="center">
              {item.name}
            </Text>
          </Pressable>
        )}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  block: { gap: spacing.standard, paddingVertical: spacing.gutter },
  row: { gap: spacing.standard },
  contact: { width: 64, alignItems: 'center', gap: spacing.condensed },
});
