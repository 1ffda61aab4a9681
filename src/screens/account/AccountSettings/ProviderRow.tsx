import { useIsLocked, useWrite } from '@wren/mobile-ui';
import { useTranslation } from 'react-i18next';
import { Text } from '#/components/base/Text';
import { userAccountQuery } from '#/core/account/userAccount.host';
import hostClient from '#/core/graphql/hostClient';
import { finishPages } from '#/core/session/identityProvider';
import { B2C_UPDATE_EMAIL_ADDRESS_POLICY, B2C_UPDATE_PHONE_NUMBER_POLICY } from '#/core/session/tenant';
import { useThunkDispatch } from '#/core/store/useThunkDispatch';
import { errorToast, useToasts } from '#/core/toasts';
import { AccountSettingsListItem } from './AccountSettingsListItem';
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

interface ProviderRowProps {
  name: keyof typeof flows;
  value: string;
}

/** Reloads the account wherever it is shown: the patient may have left the page and returned meanwhile. */
const reloadAccount = () => void hostClient.refetchQueries({ include: [userAccountQuery] });

/** A value of the account that is changed on the identity provider's pages. */
export const ProviderRow = ({ name, value }: ProviderRowProps) => {
  const { t } = useTranslation('partial-AccountSettingsList');
  const dispatch = useThunkDispatch();
  const { showToast } = useToasts();
  const { write, isWriting } = useWrite('account');
  const { buttonName, policy, save, message } = flows[name];

  const edit = async () => {
    reportPress(buttonName);
    // The patient is free while the window is open.
    const getTokens = await finishPages(policy).catch(() => {
      showToast(errorToast(t(`notUpdated.${name}`)));
    });
    if (!getTokens) return;
    await write(async () => dispatch(save(await getTokens())), {
      onDone: () => {
        showToast({ content: <Text color="textNavyBlue">{t(message)}</Text>, icon: 'check' });
        reloadAccount();
      },
      onFailure: (_, hasLeft) => {
        showToast(errorToast(hasLeft ? t(`notUpdated.${name}`) : t('toastError')));
        // A flow that failed half-way may have changed it, too.
        reloadAccount();
      },
    });
  };

  return (
    <AccountSettingsListItem
      listItemLabel={t(`accountSettings.${name}`)}
      listItemValue={value}
      saving={isWriting}
      disabled={useIsLocked()}
      onPress={edit}
    />
  );
};
