import { useState } from 'react';
import { type FieldValues, get, useFormState } from 'react-hook-form';
import { useTranslation } from 'react-i18next';
import { Pressable, StyleSheet } from 'react-native';
import { IconRoundRect } from '#/components/base';
import { FormTextInput, type FormTextInputProps } from './FormTextInput';

interface PasswordFieldProps<Values extends FieldValues> extends FormTextInputProps<Values> {
  /** The toggle's icon while the password is hidden. */
  showIcon: 'eye' | 'eye-off';
  /** Lets a password manager suggest a new password instead of filling in the saved one. */
  isNew?: boolean;
}

/** A form-bound password field with a show/hide toggle. */
export const PasswordField = <Values extends FieldValues>({
  showIcon,
  isNew = false,
  ...rest
}: PasswordFieldProps<Values>) => {
  const { t } = useTranslation('form-PasswordField');
  const { errors } = useFormState({ control: rest.control, name: rest.name });
  const [isShown, setShown] = useState(false);
  const hideIcon = showIcon === 'eye' ? 'eye-off' : 'eye';

  return (
    <FormTextInput
      {...rest}
      secureTextEntry={!isShown}
      autoCapitalize="none"
      autoCorrect={false}
      autoComplete={isNew ? 'new-password' : 'current-password'}
      textContentType={isNew ? 'newPassword' : 'password'}
      after={
        <Pressable
          role="button"
          aria-label={isShown ? t('hide') : t('show')}
          onPress={() => setShown(!isShown)}
          style={styles.toggle}
        >
          <IconRoundRect
            size={24}
            iconSize={20}
            iconName={isShown ? hideIcon : showIcon}
            iconColor="textPrimary"
            backgroundColor={
              (rest.hasError ?? get(errors, rest.name)) ? 'brandSecondaryLight' : 'brandPrimaryLight'
            }
            style={styles.square}
          />
        </Pressable>
      }
    />
  );
};

const styles = StyleSheet.create({
  // A 44 pt touch target that doesn't make the field taller.
  toggle: {
    width: 44,
    height: 44,
    margin: -10,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 12,
  },
  square: { borderRadius: 8 },
});
