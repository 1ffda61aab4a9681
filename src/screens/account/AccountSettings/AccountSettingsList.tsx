import { useTranslation } from 'react-i18next';
import { jump } from '#/core/routing';
import { AccountSettingsListItem } from './AccountSettingsListItem';
import { BiometricSwitch } from './BiometricSwitch';
import { ProviderRow } from './ProviderRow';
import { reportPress } from './reportPress';

interface AccountSettingsListProps {
  /** Without it only the settings that don't need it are listed. */
  account?: { email: string | null; phoneNumber: string | null } | null;
}

export const AccountSettingsList = ({ account }: AccountSettingsListProps) => {
  const { t } = useTranslation('partial-AccountSettingsList');

  const changePassword = () => {
    reportPress('Edit password');
    jump('ConfirmForgotPassword');
  };

  return (
    <>
      {account && (
        <>
          <ProviderRow name="email" value={account.email ?? ''} />
          <ProviderRow name="phone" value={account.phoneNumber ?? ''} />
        </>
      )}
      <AccountSettingsListItem listItemLabel={t('accountSettings.changePassword')} onPress={changePassword} />
      <BiometricSwitch />
    </>
  );
};
