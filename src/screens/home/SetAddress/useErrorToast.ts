import { useTranslation } from 'react-i18next';
import { errorToast, useToasts } from '#/core/toasts';

type Message = 'permissionError' | 'geolocationError' | 'changeAddressError';

export const useErrorToast = () => {
  const { t } = useTranslation('screen-SetAddress');
  const { showToast } = useToasts();
  return (message: Message) => showToast(errorToast(t(message)));
};
