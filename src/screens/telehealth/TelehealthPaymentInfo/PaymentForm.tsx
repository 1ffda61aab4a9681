import { zodResolver } from '@hookform/resolvers/zod';
import { useForm } from 'react-hook-form';
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { Divider, Flex } from '#/components/base';
import { FormFrame } from '#/components/forms/FormFrame';
import { FormPicker, plainOptions } from '#/components/forms/FormPicker';
import { APARTMENT_AUTOFILL, FormTextInput, STREET_AUTOFILL } from '#/components/forms/FormTextInput';
import { BottomButtons } from '#/components/partial/BottomButtons';
import { AnalyticEventName } from '#/core/analytics/productEvents';
import { StateCode } from '#/core/schema/enumerations';
import { useInputs } from '#/core/useInputs';
import { useViewEvent } from '#/screens/telehealth/steps/useViewEvent';
import { EXPIRY_LENGTH, handleChangeExpirationDate, type PaymentValues, paymentRules } from './paymentRules';

interface PaymentFormProps {
  initialValues: PaymentValues;
  submitText: string;
  /** Resolves with whether the card was stored. If not, the form resets and keeps only the card number. */
  handleSubmit: (values: PaymentValues) => Promise<boolean>;
}

const states = plainOptions(Object.values(StateCode));

export const PaymentForm = ({ initialValues, submitText, handleSubmit }: PaymentFormProps) => {
  const { t } = useTranslation('form-PaymentForm');
  const rules = paymentRules(t);
  const {
    control,
    formState: { isSubmitting },
    ...form
  } = useForm<PaymentValues>({
    defaultValues: initialValues,
    mode: 'onTouched',
    resolver: zodResolver(rules),
  });
  useViewEvent(AnalyticEventName.AmwellViewCreditCardInput);

  const submit = async () => {
    if (isSubmitting) return;
    let isRefused = false;
    await form.handleSubmit(async values => {
      isRefused = !(await handleSubmit(values));
    })();
    // Not inside the handler: the form would count as submitted afterwards, and show errors on the first
    // keystroke.
    if (isRefused) form.reset({ ...initialValues, cardNumber: form.getValues('cardNumber') });
  };
  const [name, cardNumber, expiry, securityCode, line1, line2, city, postalCode] = useInputs(8, submit).map(
    input => ({ ...input, control }),
  );

  return (
    <FormFrame
      edges={['left', 'right']}
      bottomBar={
        <BottomButtons
          primary={{
            title: submitText,
            onPress: submit,
            isLoading: isSubmitting,
            isDisabled: !rules.safeParse(form.watch()).success,
          }}
        />
      }
    >
      <Flex gap={4}>
        <FormTextInput {...name} name="billingName" label={t('label.name')} autoComplete="name" />
        <FormTextInput
          {...cardNumber}
          name="cardNumber"
          label={t('label.cardNumber')}
          keyboardType="number-pad"
          autoComplete="cc-number"
          returnKeyType="done"
        />
        <Flex flexDirection="row" gap={2}>
          <FormTextInput
            {...expiry}
            name="expirationDate"
            label={t('label.expirationDate')}
            placeholder={t('placeholder.expirationDate')}
            keyboardType="number-pad"
            maxLength={EXPIRY_LENGTH}
            transform={typed => handleChangeExpirationDate(typed, form.getValues('expirationDate'))}
            style={styles.wide}
          />
          <FormTextInput
            {...securityCode}
            name="securityCode"
            label={t('label.securityCode')}
            keyboardType="number-pad"
            maxLength={4}
            autoComplete="cc-csc"
            autoCapitalize="none"
            returnKeyType="done"
            style={styles.wide}
          />
        </Flex>
        <Divider marginVertical="condensed" />
        <FormTextInput {...line1} name="line1" label={t('label.line1')} autoComplete={STREET_AUTOFILL} />
        <FormTextInput {...line2} name="line2" label={t('label.line2')} autoComplete={APARTMENT_AUTOFILL} />
        <Flex flexDirection="row" gap={2}>
          <FormTextInput
            {...city}
            name="city"
            label={t('label.city')}
            textContentType="addressCity"
            style={styles.wide}
          />
          <FormPicker
            control={control}
            name="state"
            label={t('label.state')}
            options={states}
            style={styles.narrow}
          />
          <FormTextInput
            {...postalCode}
            name="postalCode"
            label={t('label.postalCode')}
            keyboardType="number-pad"
            autoComplete="postal-code"
            autoCapitalize="none"
            style={styles.narrow}
          />
        </Flex>
      </Flex>
    </FormFrame>
  );
};

const styles = StyleSheet.create({ wide: { flex: 1 }, narrow: { flex: 0.9 } });
