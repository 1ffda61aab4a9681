import { useTranslation } from 'react-i18next';
import { jump } from '#/core/routing';
import { AccountSettingsListItem } from './AccountSettingsListItem';
import { BiometricSwitch } from './BiometricSwitch';
import { ProviderRow } from './ProviderRow';
import { reportPress } from './reportPress';

interface AccountSettingsListProps {
  initialSettings: { emailAddress: string; phoneNumber: string };
}

export const AccountSettingsList = ({ initialSettings }: AccountSettingsListProps) => {
  const { t } = useTranslation('partial-AccountSettingsList');

  const changePassword = () => {
    reportPress('Edit password');
    jump('ConfirmForgotPassword');
  };

  return (
    <>
      <ProviderRow name="email" value={initialSettings.emailAddress} />
      <ProviderRow name="phone" value={initialSettings.phoneNumber} />
      <AccountSettingsListItem listItemLabel={t('accountSettings.changePassword')} onPress={changePassword} />
      <BiometricSwitch />
    </>
  );
};
