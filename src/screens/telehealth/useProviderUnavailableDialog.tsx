import { crashLog } from '@wren/device';
import { useTranslation } from 'react-i18next';
import { Dialog } from '#/components/dialog/Dialog';
import { useScreenDialog } from '#/core/dialogs';
import { jump } from '#/core/routing';

/** Returns a function for the vendor's error that the chosen provider has gone offline: trying again can't help. */
export const useProviderUnavailableDialog = () => {
  const { t } = useTranslation('screen-Telehealth-PreVisit-TelehealthVisitCost');
  const { showDialog, hideDialog } = useScreenDialog();

  const chooseAnother = () => {
    hideDialog();
    // The list beneath the steps still shows the provider, so it is closed and reopened.
    jump('BottomTabs');
    jump('TelehealthProviders');
  };

  return (error: unknown) => {
    crashLog.recordError(error);
    crashLog.log('TelehealthVisitCost_showProviderUnvailableDialog()');
    showDialog({
      content: (
        <Dialog
          title={t('dialog.providerUnavailable.title')}
          subTitle={t('dialog.providerUnavailable.subtitle')}
          confirmLabel={t('dialog.buttonOk')}
          onConfirm={chooseAnother}
        />
      ),
    });
  };
};
