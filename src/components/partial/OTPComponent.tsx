import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button, RootView, Text } from '#/components/base';
import { spacing } from '#/components/theme';
import { CodeInput } from './CodeInput';

interface OTPComponentProps {
  headerTitle: string;
  subTitle: string;
  description: string;
  resendTitle?: string;
  submitTitle?: string;
  errorView?: ReactNode;
  onSubmit: (code: string) => unknown;
  onResendClick?: () => void;
}

const CODE_LENGTH = 6;

/** The presentational part of the one-time code entry. */
export const OTPComponent = ({
  headerTitle,
  subTitle,
  description,
  resendTitle,
  submitTitle,
  errorView,
  onSubmit,
  onResendClick,
}: OTPComponentProps) => {
  const [code, setCode] = useState('');

  return (
    <RootView keyboardShouldPersistTaps="handled">
      <Text variant="title1" color="brandNavy" role="heading" style={styles.title}>
        {headerTitle}
      </Text>
      <Text variant="body2" color="textSecondary" style={styles.subTitle}>
        {subTitle}
      </Text>
      <CodeInput
        length={CODE_LENGTH}
        value={code}
        onChange={setCode}
        hasError={Boolean(errorView)}
        label={subTitle}
      />
      {errorView}
      <Text color="textPrimary" style={styles.description}>
        {description}
      </Text>
      {resendTitle && (
        <View style={styles.resend}>
          <Button variant="text" title={resendTitle} onPress={onResendClick} />
        </View>
      )}
      {submitTitle && (
        <View style={styles.submit}>
          <Button
            variant="primary"
            title={submitTitle}
            isDisabled={code.length < CODE_LENGTH}
            onPress={() => onSubmit(code)}
          />
        </View>
      )}
    </RootView>
  );
};

const styles = StyleSheet.create({
  title: { paddingVertical: 5 },
  subTitle: { paddingTop: spacing.standard, paddingBottom: spacing.condensed },
  description: { paddingTop: spacing.standard },
  resend: { flexDirection: 'row', justifyContent: 'flex-start' },
  submit: { paddingVertical: spacing.expanded },
});
