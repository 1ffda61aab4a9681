/*
 * Collects the email addresses of guests for the visit and sends them before going on to the
 * insurance step. The field array decides which inputs exist, while the watched texts decide what
 * is valid, what is sent and whether another input is offered. Without inputs the main button adds
 * the first one and the second button submits an empty list. With inputs a single button submits.
 */
import { useFieldArray, useForm, useWatch } from 'react-hook-form';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { Button, ClearButton } from '#/components/base';
import { FormFrame } from '#/components/forms/FormFrame';
import { EMAIL_INPUT, FormTextInput } from '#/components/forms/FormTextInput';
import { EMAIL_ADDRESS } from '#/components/forms/fieldRules';
import { BottomButtons } from '#/components/partial/BottomButtons';
import { spacing } from '#/components/theme';
import { AnalyticEventName } from '#/core/analytics/productEvents';
import { useInputs } from '#/core/useInputs';
import { StepTitle } from '#/screens/telehealth/steps/StepParts';
import { useNextStep } from '#/screens/telehealth/steps/useNextStep';
import { useViewEvent } from '#/screens/telehealth/steps/useViewEvent';
import { inviteGuests } from './inviteGuests';

/**
 * Limits only the adding of inputs; the list isn't cut to this length when it is sent.
 */
const MAX_GUESTS = 4;

export const TelehealthInviteGuests = () => {
  const { t } = useTranslation('screen-Telehealth-PreVisit-TelehealthInviteGuests');
  const { kept, saveAndGoOn } = useNextStep<string[]>('TelehealthInsurance', t('toast.error'));
  // `values` fills in the kept addresses even if they arrive after the first render, and
  // `keepDirtyValues` protects what the patient has typed by then. react-hook-form compares
  // `values` by content, so the new array made on each render doesn't reset the form.
  const { control, formState, handleSubmit } = useForm({
    values: { guests: kept?.map(email => ({ email })) ?? [] },
    resetOptions: { keepDirtyValues: true },
    mode: 'onTouched',
  });
  const { fields, append, remove } = useFieldArray({ control, name: 'guests' });
  // Watched because `fields` doesn't follow the typing. Blanks stay in, so that `typed[at]`
  // belongs to the input at the same position.
  const typed = useWatch({ control, name: 'guests' }).map(({ email }) => email);
  // An input left blank is neither sent nor does it disable the button.
  const emails = typed.filter(Boolean);
  // The last address has to be valid before another input is offered. Without the fallback, `test`
  // would check the text "undefined" when there are no inputs.
  const canAddAnother = fields.length < MAX_GUESTS && EMAIL_ADDRESS.test(typed.at(-1) ?? '');
  useViewEvent(AnalyticEventName.AmwellViewAddSomeone);

  const addGuest = () => append({ email: '' });
  // An empty list takes the same path, which lets "not now" withdraw invitations sent earlier in
  // the visit.
  const submit = handleSubmit(() => saveAndGoOn(() => inviteGuests(emails), { input: emails }));
  const inputs = useInputs(fields.length, submit);
  // Shared by "continue" and "not now". `every` is true for an empty list, so "not now" is
  // enabled.
  const submitButton = {
    onPress: submit,
    isLoading: formState.isSubmitting,
    isDisabled: !emails.every(email => EMAIL_ADDRESS.test(email)),
  };

  // Inputs are keyed by the field's id, not its position, so that removing one from the middle
  // leaves the others their own state. The clear button removes the whole input, not just its
  // text.
  return (
    <FormFrame
      bottomBar={
        <BottomButtons
          variant="vertical"
          primary={
            fields.length
              ? { ...submitButton, title: t('continue') }
              : { title: t('addGuest'), onPress: addGuest }
          }
          secondary={fields.length ? undefined : { ...submitButton, title: t('notNow') }}
        />
      }
    >
      <StepTitle title={t('title')} subtitle={t('subtitle')} />
      <View style={styles.fields}>
        {fields.map(({ id }, at) => (
          <FormTextInput
            key={id}
            {...inputs[at]}
            control={control}
            name={`guests.${at}.email`}
            rules={{ pattern: { value: EMAIL_ADDRESS, message: t('error.emailInvalid') } }}
            label=""
            aria-label={t('emailAddress')}
            placeholder={t('emailAddress')}
            keyboardType="email-address"
            autoCapitalize="none"
            autoCorrect={false}
            transform={EMAIL_INPUT.transform}
            after={
              Boolean(typed[at]) && (
                <ClearButton label={t('accessibility.removeGuest')} onPress={() => remove(at)} />
              )
            }
          />
        ))}
        {canAddAnother && (
          <Button variant="link" title={t('addAnotherGuest')} onPress={addGuest} style={styles.another} />
        )}
      </View>
    </FormFrame>
  );
};

const styles = StyleSheet.create({
  fields: { gap: spacing.standard },
  another: { alignSelf: 'flex-start' },
});
