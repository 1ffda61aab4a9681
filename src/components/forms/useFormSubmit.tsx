import { useState } from 'react';
import type { FieldValues, UseFormReturn } from 'react-hook-form';
import { ErrorText } from '#/components/base';
import { formStyles } from './formStyles';

export interface FormHelpers {
  setSubmitting(isSubmitting: boolean): void;
  /** `serverError` is shown below the fields. */
  setStatus(status: { serverError?: string }): void;
}

/** Props of a shared form; the screen provides its texts and submit handler. */
export interface SharedFormProps<Values> {
  initialValues: Values;
  handleSubmit: (values: Values, helpers: FormHelpers) => unknown;
  heading: string;
  submitText: string;
}

/** Calls the screen's submit handler with validated values, and prevents double submits. */
export const useFormSubmit = <Values extends FieldValues>(
  form: UseFormReturn<Values>,
  { handleSubmit, submitText }: Pick<SharedFormProps<Values>, 'handleSubmit' | 'submitText'>,
) => {
  const [{ serverError }, setStatus] = useState<{ serverError?: string }>({});
  const [isSubmitting, setSubmitting] = useState(false);

  const submit = form.handleSubmit(async values => {
    if (isSubmitting) return;
    setSubmitting(true);
    setStatus({});
    try {
      await handleSubmit(values, { setSubmitting, setStatus });
    } finally {
      setSubmitting(false);
    }
  });

  return {
    submit,
    button: { title: submitText, onPress: submit, ignoreLoading: true, isLoading: isSubmitting },
    serverError,
  };
};

export const ServerError = ({ message }: { message?: string }) =>
  Boolean(message) && <ErrorText style={formStyles.inputWrapper}>{message}</ErrorText>;
