import { AmwellModule, crashLog } from '@wren/device';
import { sendOnce, UnclearError } from '@wren/mobile-ui';
import { useTranslation } from 'react-i18next';
import { Keyboard } from 'react-native';
import { useGoBack, useRouteParams } from '#/core/routing';
import { useToasts } from '#/core/toasts';
import { useVisitWrite } from '#/hooks/useVisitWrite';
import { PaymentForm } from './PaymentForm';
import { isCardOnFile, type PaymentValues, startingValues, withoutBlanks } from './paymentRules';

export const TelehealthPaymentInfo = () => {
  const { t } = useTranslation('screen-Telehealth-PreVisit-TelehealthPaymentInfo');
  const { paymentMethod, onUpdatePaymentMethod } = useRouteParams<'TelehealthPaymentInfo'>();
  const { showToast } = useToasts();
  const close = useGoBack();
  const { write, reportUnsaved } = useVisitWrite();

  const submitPaymentMethodForm = async (values: PaymentValues) => {
    crashLog.log('TelehealthPaymentInfo_handleSubmit() - Attempting to update payment method');
    Keyboard.dismiss();
    let isStored = false;
    const card = { ...values, cardNumber: withoutBlanks(values.cardNumber) };
    const store = () =>
      // Nothing of the card may be kept, so the vendor's answer is compared with what was entered.
      sendOnce('card', {
        send: () => AmwellModule.updatePaymentMethod(card),
        find: async () => {
          const onFile = await AmwellModule.getPaymentMethod();
          return onFile && isCardOnFile(card, onFile) ? onFile : undefined;
        },
      });
    await write(store, {
      onDone: stored => {
        isStored = true;
        crashLog.log('TelehealthPaymentInfo_handleSubmit() - Successfully updated payment method');
        showToast({
          content: t(paymentMethod ? 'toast.creditCardUpdated' : 'toast.creditCardAdded'),
          icon: 'check',
        });
        onUpdatePaymentMethod(stored);
      },
      onFailure: error => {
        reportUnsaved(error, t('toast.error'));
        // Otherwise the card on file is still the one that is shown.
        if (error instanceof UnclearError) onUpdatePaymentMethod(undefined);
      },
      goOn: close,
    });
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
