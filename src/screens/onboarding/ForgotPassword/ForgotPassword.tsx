import { alerts } from '@wren/device';
import { useKeptInput, useWrite } from '@wren/mobile-ui';
import { useState } from 'react';
import { useForm, useWatch } from 'react-hook-form';
import { useTranslation } from 'react-i18next';
import { ClearButton } from '#/components/base/ClearButton';
import { FormFrame } from '#/components/forms/FormFrame';
import { FormHeading } from '#/components/forms/FormHeading';
import { EMAIL_INPUT, FormTextInput } from '#/components/forms/FormTextInput';
import { EMAIL_ADDRESS } from '#/components/forms/fieldRules';
import { BottomButtons } from '#/components/partial/BottomButtons';
import { openInbox } from '#/core/account/openInbox';
import hostClient from '#/core/graphql/hostClient';
import { SEND_PASSWORD_RESET } from '#/core/passwords/passwordReset.host';
import { errorToast, useToasts } from '#/core/toasts';
import { maskEmail } from './maskEmail';

const STEP = 'forgotten password';

/** Requests a password reset link. */
export const ForgotPassword = () => {
  const { t } = useTranslation('screen-ForgotPassword');
  const { showToast } = useToasts();
  const { write } = useWrite();
  const kept = useKeptInput<string>(STEP);
  const { control, setValue } = useForm({
    values: { email: kept ?? '' },
    resetOptions: { keepDirtyValues: true },
    mode: 'onTouched',
  });
  const email = useWatch({ control, name: 'email' });
  const [sentTo, setSentTo] = useState<string>();

  const onFailure = (error: unknown, hasLeft: boolean) => {
    if (hasLeft) showToast(errorToast(t('notSent')));
    else alerts.show(t('alert.title'), (error as Error).message, undefined, { isAboveLock: true });
  };

  const sendLink = (to: string) => {
    // The response's `errors` are ignored: they could reveal which e-mail addresses have an account.
    const request = () => hostClient.mutate({ mutation: SEND_PASSWORD_RESET, variables: { email: to } });
    return write(request, { input: { step: STEP, values: to }, onDone: () => setSentTo(to), onFailure });
  };

  if (sentTo) {
    return (
      <FormFrame
        key="sent"
        bottomBar={
          <BottomButtons
            variant="vertical"
            primary={{ title: t('label.openInbox'), onPress: () => openInbox(t) }}
            secondary={{ title: t('label.resendLink'), onPress: () => sendLink(sentTo) }}
          />
        }
      >
        <FormHeading
          title={t('sentEmailTitle')}
          description={t('description.emailSent', { email: maskEmail(sentTo) })}
        />
      </FormFrame>
    );
  }
  return (
    <FormFrame
      bottomBar={
        <BottomButtons
          primary={{
            title: t('label.sendLink'),
            onPress: () => sendLink(email),
            isDisabled: !EMAIL_ADDRESS.test(email),
          }}
        />
      }
    >
      <FormHeading title={t('title')} description={t('description.email')} />
      <FormTextInput
        {...EMAIL_INPUT}
        control={control}
        name="email"
        rules={{
          required: t('error.required'),
          pattern: { value: EMAIL_ADDRESS, message: t('error.emailInvalid') },
        }}
        label={t('label.email')}
        placeholder={t('label.emailPlaceholder')}
        after={
          <ClearButton
            label={t('label.clear')}
            onPress={() => setValue('email', '', { shouldValidate: true })}
          />
        }
      />
    </FormFrame>
  );
};
