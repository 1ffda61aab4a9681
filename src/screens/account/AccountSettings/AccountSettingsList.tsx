import { useTranslation } from 'react-i18next';
import { Text } from '#/components/base';
import { jump } from '#/core/routing';
import { triggerFlow } from '#/core/session/identityProvider';
import { B2C_UPDATE_EMAIL_ADDRESS_POLICY, B2C_UPDATE_PHONE_NUMBER_POLICY } from '#/core/session/tenant';
import { useThunkDispatch } from '#/core/store/useThunkDispatch';
import { errorToast, useToasts } from '#/core/toasts';
import { AccountSettingsListItem } from './AccountSettingsListItem';
import { BiometricSwitch } from './BiometricSwitch';
import { reportPress } from './reportPress';
import { saveEmailChange, savePhoneChange } from './saveChanges';

const flows = {
  email: {
    buttonName: 'Edit email',
    policy: B2C_UPDATE_EMAIL_ADDRESS_POLICY,
    save: saveEmailChange,
    message: 'emailUpdateMessage',
  },
  phone: {
    buttonName: 'Edit phone number',
    policy: B2C_UPDATE_PHONE_NUMBER_POLICY,
    save: savePhoneChange,
    message: 'phoneNumberUpdateMessage',
  },
} as const;

interface AccountSettingsListProps {
  initialSettings: { emailAddress: string; phoneNumber: string };
  /** Called when the account may have changed, including after a flow that failed half-way. */
  onChanged: () => void;
}

export const AccountSettingsList = ({ initialSettings, onChanged }: AccountSettingsListProps) => {
  const { t } = useTranslation('partial-AccountSettingsList');
  const dispatch = useThunkDispatch();
  const { showToast } = useToasts();

  const runFlow = async ({ buttonName, policy, save, message }: (typeof flows)[keyof typeof flows]) => {
    reportPress(buttonName);
    try {
      const tokens = await triggerFlow(policy);
      if (!tokens) return;
      await dispatch(save(tokens));
      showToast({ content: <Text color="textNavyBlue">{t(message)}</Text>, icon: 'check' });
    } catch {
      showToast(errorToast(t('toastError')));
    }
    onChanged();
  };

  const changePassword = () => {
    reportPress('Edit password');
    jump('ConfirmForgotPassword');
  };

  return (
    <>
      <AccountSettingsListItem
        listItemLabel={t('accountSettings.email')}
        listItemValue={initialSettings.emailAddress}
        onPress={() => runFlow(flows.email)}
      />
      <AccountSettingsListItem
        listItemLabel={t('accountSettings.phone')}
        listItemValue={initialSettings.phoneNumber}
        onPress={() => runFlow(flows.phone)}
      />
      <AccountSettingsListItem listItemLabel={t('accountSettings.changePassword')} onPress={changePassword} />
      <BiometricSwitch />
    </>
  );
};
