import { useTranslation } from 'react-i18next';
import { useFailureToast } from '#/core/toasts/useFailureToast';

type Message = 'permissionError' | 'geolocationError' | 'changeAddressError';

export const useErrorToast = () => {
  const { t } = useTranslation('screen-SetAddress');
  const { showFailure } = useFailureToast('address');
  return (message: Message) => showFailure(t(message));
};
