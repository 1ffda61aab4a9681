import { AmwellModule, crashLog } from '@wren/device';
import { useTranslation } from 'react-i18next';
import { Keyboard } from 'react-native';
import { useGoBack, useRouteParams } from '#/core/routing';
import { useToasts } from '#/core/toasts';
import { useVisitWrite } from '#/hooks/useVisitWrite';
import { PaymentForm } from './PaymentForm';
import { type PaymentValues, startingValues, withoutBlanks } from './paymentRules';

export const TelehealthPaymentInfo = () => {
  const { t } = useTranslation('screen-Telehealth-PreVisit-TelehealthPaymentInfo');
  const { paymentMethod, onUpdatePaymentMethod } = useRouteParams<'TelehealthPaymentInfo'>();
  const { showToast } = useToasts();
  const close = useGoBack();
  const { write, reportFailure } = useVisitWrite();

  const submitPaymentMethodForm = async (values: PaymentValues) => {
    crashLog.log('TelehealthPaymentInfo_handleSubmit() - Attempting to update payment method');
    Keyboard.dismiss();
    let isStored = false;
    await write(
      () => AmwellModule.updatePaymentMethod({ ...values, cardNumber: withoutBlanks(values.cardNumber) }),
      {
        onDone: stored => {
          isStored = true;
          crashLog.log('TelehealthPaymentInfo_handleSubmit() - Successfully updated payment method');
          showToast({
            content: t(paymentMethod ? 'toast.creditCardUpdated' : 'toast.creditCardAdded'),
            icon: 'check',
          });
          onUpdatePaymentMethod(stored);
        },
        onFailure: error => reportFailure(error, t('toast.error')),
        goOn: close,
      },
    );
    return isStored;
  };

  return (
    <PaymentForm
      initialValues={startingValues(paymentMethod)}
      submitText={t(paymentMethod ? 'ctaUpdateCreditCard' : 'ctaAddCreditCard')}
      handleSubmit={submitPaymentMethodForm}
    />
  );
};
