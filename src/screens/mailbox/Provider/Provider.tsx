import { useNavigation } from '@react-navigation/native';
import { AmwellMessagingModule, type AWSDKContact } from '@wren/device';
import { useTranslation } from 'react-i18next';
import { Text } from '#/components/base';
import { useAmwellMessaging } from '#/core/telehealth/amwellMessaging';
import { ChoiceList } from '#/screens/mailbox/ChoiceList';
import { InitialsAvatar } from '#/screens/mailbox/InitialsAvatar';
import { SupportDisclaimer } from '#/screens/mailbox/SupportDisclaimer';

const NAMESPACE = 'screen-SecureMessagingComposer-Provider';

/** The composer's first step: choosing the recipient. */
export const Provider = () => {
  const { t } = useTranslation(NAMESPACE);
  const navigation = useNavigation();
  const { setRecipientHash, setRecipientName } = useAmwellMessaging();

  const handlePressContact = ({ hash, name }: AWSDKContact) => {
    setRecipientHash(hash);
    setRecipientName(name);
    navigation.navigate('Topic');
  };

  return (
    <ChoiceList
      load={AmwellMessagingModule.getContacts}
      namespace={NAMESPACE}
      onChoose={handlePressContact}
      renderAvatar={({ name }) => <InitialsAvatar name={name} size="small" />}
      renderFooter={isEmpty => (
        <SupportDisclaimer namespace={NAMESPACE}>
          {isEmpty && (
            <Text variant="body1Bold" textAlign="center">
              {t('noProvidersAvailable')}
            </Text>
          )}
        </SupportDisclaimer>
      )}
    />
  );
};
