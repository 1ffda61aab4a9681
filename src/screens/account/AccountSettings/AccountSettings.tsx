import { useLoadState } from '@wren/mobile-ui';
import { useTranslation } from 'react-i18next';
import { RootView } from '#/components/base/RootView';
import { ScreenSpinner } from '#/components/base/ScreenSpinner';
import { ErrorMessage } from '#/components/partial/ErrorMessage';
import { useUserAccount } from '#/core/account/userAccount.host';
import { PageTitle } from '#/screens/account/pageParts';
import { useEmailVerificationOffer } from '#/screens/account/useEmailVerificationOffer';
import { AccountSettingsList } from './AccountSettingsList';

export const AccountSettings = () => {
  const { t } = useTranslation('screen-AccountSettings');
  const result = useUserAccount();
  useEmailVerificationOffer(result);
  const account = result.data?.viewer?.user?.account;
  // After a change, the old address doesn't stay while the new one loads.
  const { state, retry } = useLoadState(result, result.loading ? undefined : account);

  return (
    <RootView>
      <PageTitle>{t('title')}</PageTitle>
      {state === 'loading' && <ScreenSpinner />}
      {(state === 'failed' || state === 'empty') && <ErrorMessage onPress={retry} />}
      {state !== 'loading' && <AccountSettingsList account={account} />}
    </RootView>
  );
};
