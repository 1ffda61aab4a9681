import { useState } from 'react';
import type { FieldValues, UseFormReturn } from 'react-hook-form';
import { Text } from '../base';
import { formStyles } from './formStyles';

export interface FormHelpers {
  setSubmitting(isSubmitting: boolean): void;
  /** What the server said is shown under the fields. */
  setStatus(status: { serverError?: string }): void;
}

/** The props of a form whose texts and submit action belong to the screen that shows it. */
export interface SharedFormProps<Values> {
  initialValues: Values;
  handleSubmit: (values: Values, helpers: FormHelpers) => unknown;
  heading: string;
  submitText: string;
}

/** Runs the screen's submit action with valid values, one run at a time. */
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
  Boolean(message) && (
    <Text variant="body2" color="statusNegative" role="alert" style={formStyles.inputWrapper}>
      {message}
    </Text>
  );
