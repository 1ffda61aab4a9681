import { AmwellModule, crashLog } from '@wren/device';
import { useTranslation } from 'react-i18next';
import { useSelector } from 'react-redux';
import { selectors } from '#/core/store/telehealth';
import { errorToast, useToasts } from '#/core/toasts';

/**
 * Returns a function that tells the vendor which US state the patient is in. A failure shows a toast and
 * never rejects.
 */
export const useSendStateToVendor = () => {
  const { t } = useTranslation('screen-SetAddress');
  const { showToast } = useToasts();
  const isSignedIn = useSelector(selectors.isAmwellAuthenticatedSelector);

  return async (state?: string) => {
    if (!state || !isSignedIn) return;
    crashLog.log(`SetAddress_updateConsumerLocation() - state=${state}`);
    try {
      await AmwellModule.updateConsumerLocation(state);
    } catch (error) {
      crashLog.recordError(error);
      showToast(errorToast(t('locationNotShared')));
    }
  };
};
