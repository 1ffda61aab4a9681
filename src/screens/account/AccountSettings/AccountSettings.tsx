import { useRetry } from '@wren/mobile-ui';
import { useTranslation } from 'react-i18next';
import { RootView } from '#/components/base';
import { ErrorMessage } from '#/components/partial/ErrorMessage';
import { useUserAccount } from '#/core/account/userAccount.host';
import { PageSpinner, PageTitle } from '#/screens/account/pageParts';
import { useEmailVerificationOffer } from '#/screens/account/useEmailVerificationOffer';
import { AccountSettingsList } from './AccountSettingsList';

export const AccountSettings = () => {
  const { t } = useTranslation('screen-AccountSettings');
  const result = useUserAccount();
  const { retry: reload } = useRetry(result.refetch);
  useEmailVerificationOffer(result);
  const account = result.data?.viewer?.user?.account;
  const hasFailed = !result.loading && (Boolean(result.error) || !account);

  return (
    <RootView>
      <PageTitle>{t('title')}</PageTitle>
      {result.loading && <PageSpinner />}
      {hasFailed && <ErrorMessage onPress={reload} />}
      {!result.loading && !hasFailed && (
        <AccountSettingsList
          initialSettings={{ emailAddress: account?.email ?? '', phoneNumber: account?.phoneNumber ?? '' }}
          onChanged={reload}
        />
      )}
    </RootView>
  );
};
