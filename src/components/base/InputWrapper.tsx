import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { spacing } from '#/components/theme';
import { isAndroid } from '#/core/platform';
import { ErrorText } from './ErrorText';
import { Text } from './Text';

interface InputWrapperProps {
  children: ReactNode;
  label?: ReactNode;
  accessoryText?: ReactNode;
  /** The field's key in its form's `errors` and `touched`. */
  formKey?: string;
  touched?: Record<string, boolean | undefined>;
  errors?: Record<string, string | undefined>;
  /** Overrides the form's error. */
  customError?: string;
  style?: StyleProp<ViewStyle>;
}

/** Wraps a form field with its label and error text. */
export const InputWrapper = ({
  children,
  label,
  accessoryText,
  formKey,
  touched,
  errors,
  customError,
  style,
}: InputWrapperProps) => {
  const formError = formKey && touched?.[formKey] ? errors?.[formKey] : undefined;
  const error = customError ?? formError;

  return (
    <View style={style}>
      {Boolean(label || accessoryText) && (
        <View style={styles.labels}>
          {/* The field has the label as its name. Android reads a filled field without it. */}
          <Text variant="body2" color="textSecondary" aria-hidden={!isAndroid}>
            {label}
          </Text>
          <Text variant="body2" color="textSecondary">
            {accessoryText}
          </Text>
        </View>
      )}
      {children}
      {Boolean(error) && <ErrorText style={styles.error}>{error}</ErrorText>}
    </View>
  );
};

const styles = StyleSheet.create({
  labels: { flexDirection: 'row', justifyContent: 'space-between', marginBottom: spacing.condensed },
  error: { marginTop: spacing.condensed },
});
