import { useFormContext } from 'react-hook-form';
import type { useInputs } from '#/core/useInputs';
import { FormTextInput } from './FormTextInput';
import { formStyles } from './formStyles';

export interface NameValues {
  firstName: string;
  lastName: string;
}

interface NameFieldsProps {
  textsOf: (name: keyof NameValues) => { label: string; placeholder?: string };
  /** Props from `useInputs`, so that the return key moves between the two inputs. */
  inputs?: ReturnType<typeof useInputs>;
}

const FIELDS = [
  { name: 'firstName', autoComplete: 'given-name', textContentType: 'givenName' },
  { name: 'lastName', autoComplete: 'family-name', textContentType: 'familyName' },
] as const;

/** First and last name, inside a `FormProvider` whose form holds `NameValues`. */
export const NameFields = ({ textsOf, inputs }: NameFieldsProps) => {
  const { control } = useFormContext<NameValues>();

  return FIELDS.map((field, at) => (
    <FormTextInput
      key={field.name}
      control={control}
      autoCapitalize="words"
      style={formStyles.inputWrapper}
      {...field}
      {...textsOf(field.name)}
      {...inputs?.[at]}
    />
  ));
};
