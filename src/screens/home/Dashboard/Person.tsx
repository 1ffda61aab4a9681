import { useTranslation } from 'react-i18next';
import { useSelector } from 'react-redux';
import { Button, Flex, Text } from '../../../components/base';
import { useUserAccount } from '../../../core/account/userAccount.host';
import { selectors } from '../../../core/store/auth';

export const Guest = () => {
  const { t } = useTranslation('placeholder-FirstPage');

  return (
    <Flex gap={2}>
      <Text variant="title1" role="heading">
        {t('guest.title')}
      </Text>
      <Text color="textSecondary">{t('guest.subtitle')}</Text>
    </Flex>
  );
};

export const Patient = () => {
  const { t } = useTranslation('placeholder-FirstPage');
  const email = useSelector(selectors.emailSelector);
  const { data, error, refetch } = useUserAccount();
  const name = data?.viewer?.user?.account?.firstName;

  return (
    <Flex gap={2}>
      <Text variant="title1" role="heading">
        {name ? t('patient.title', { name }) : t('patient.titleWithoutName')}
      </Text>
      {email && <Text color="textSecondary">{t('patient.signedInAs', { email })}</Text>}
      {error && (
        <Flex alignItems="flex-start">
          <Text color="textRed">{t('patient.accountError')}</Text>
          <Button variant="text" onPress={() => refetch()}>
            {t('patient.retry')}
          </Button>
        </Flex>
      )}
    </Flex>
  );
};
