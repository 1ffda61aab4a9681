import { AmwellModule, crashLog } from '@wren/device';
import { useTranslation } from 'react-i18next';
import { Keyboard } from 'react-native';
import { useGoBack, useRouteParams } from '#/core/routing';
import { useToasts } from '#/core/toasts';
import { useReportFailure } from '#/screens/telehealth/useReportFailure';
import { PaymentForm } from './PaymentForm';
import { type PaymentValues, startingValues, withoutBlanks } from './paymentRules';

export const TelehealthPaymentInfo = () => {
  const { t } = useTranslation('screen-Telehealth-PreVisit-TelehealthPaymentInfo');
  const { paymentMethod, onUpdatePaymentMethod } = useRouteParams<'TelehealthPaymentInfo'>();
  const { showToast } = useToasts();
  const reportFailure = useReportFailure();
  const close = useGoBack();

  const submitPaymentMethodForm = async (values: PaymentValues) => {
    crashLog.log('TelehealthPaymentInfo_handleSubmit() - Attempting to update payment method');
    Keyboard.dismiss();
    try {
      const stored = await AmwellModule.updatePaymentMethod({
        ...values,
        cardNumber: withoutBlanks(values.cardNumber),
      });
      crashLog.log('TelehealthPaymentInfo_handleSubmit() - Successfully updated payment method');
      showToast({
        content: t(paymentMethod ? 'toast.creditCardUpdated' : 'toast.creditCardAdded'),
        icon: 'check',
      });
      close();
      onUpdatePaymentMethod(stored);
      return true;
    } catch (error) {
      reportFailure(error, t('toast.error'));
      return false;
    }
  };

  return (
    <PaymentForm
      initialValues={startingValues(paymentMethod)}
      submitText={t(paymentMethod ? 'ctaUpdateCreditCard' : 'ctaAddCreditCard')}
      handleSubmit={submitPaymentMethodForm}
    />
  );
};
