import { useState } from 'react';
import { type FieldPath, type FieldValues, get, useFormState, useWatch } from 'react-hook-form';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { Text } from '#/components/base';
import { spacing } from '#/components/theme';
import { hasOnlyOtherSymbols, PASSWORD_RULES, PASSWORD_SYMBOLS } from '#/core/passwords/passwordRules';
import type { FormTextInputProps } from './FormTextInput';
import { PasswordField } from './PasswordField';
import { ValidationError, ValidationErrorState } from './ValidationError';

/** Without them the strong password that iOS suggests has hyphens as its only symbols, and fails the checklist. */
const IOS_PASSWORD_RULES = `minlength: 8; required: lower; required: upper; required: digit; required: [${PASSWORD_SYMBOLS}];`;

interface PasswordComponentProps<Values extends FieldValues> extends FormTextInputProps<Values> {
  /** The result of `passwordValidation` for the field's text. */
  validations: boolean[];
  /** The field that repeats the password. */
  confirmation: FieldPath<Values>;
}

/** A new-password field with a live checklist of the rules. */
export const PasswordComponent = <Values extends FieldValues>({
  validations,
  confirmation,
  hasError = false,
  style,
  ...rest
}: PasswordComponentProps<Values>) => {
  const { t } = useTranslation('partial-Password-Component');
  const password = useWatch({ control: rest.control, name: rest.name });
  const { touchedFields, isSubmitted } = useFormState({ control: rest.control });
  // Until then typing there doesn't check it again, so an error would stay.
  const isConfirmationChecked = isSubmitted || get(touchedFields, confirmation);
  const [isFocused, setFocused] = useState(false);
  const symbolHint = hasOnlyOtherSymbols(password) ? ` (${[...PASSWORD_SYMBOLS].join(' ')})` : '';

  return (
    <View style={style}>
      <PasswordField
        {...rest}
        rules={{ deps: isConfirmationChecked ? confirmation : undefined }}
        isNew
        passwordRules={IOS_PASSWORD_RULES}
        showIcon="eye-off"
        hasError={hasError && !isFocused}
        onFocus={() => setFocused(true)}
        onBlur={() => setFocused(false)}
      />
      {(isFocused || Boolean(password)) && (
        <>
          <Text variant="body2" style={styles.title}>
            {t('passwordRule.title')}
          </Text>
          <View role="list">
            {PASSWORD_RULES.map(({ name }, at) => (
              <ValidationError
                key={name}
                state={validations[at] ? ValidationErrorState.PASSED : ValidationErrorState.DEFAULT}
                text={t(`passwordRule.${name}`) + (name === 'symbol' ? symbolHint : '')}
              />
            ))}
          </View>
        </>
      )}
    </View>
  );
};

const styles = StyleSheet.create({ title: { marginTop: spacing.condensed } });
