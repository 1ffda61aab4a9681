import { useState } from 'react';
import { StyleSheet, TextInput, View } from 'react-native';
import { Text } from '#/components/base';
import { colors, spacing } from '#/components/theme';

interface CodeInputProps {
  length: number;
  value: string;
  onChange: (code: string) => void;
  hasError: boolean;
  label: string;
}

/** One cell per digit. A single `TextInput` overlays them, so that paste and autofill work. */
export const CodeInput = ({ length, value, onChange, hasError, label }: CodeInputProps) => {
  const [isFocused, setFocused] = useState(false);
  const active = Math.min(value.length, length - 1);

  return (
    <View style={styles.row}>
      {Array.from({ length }, (_, at) => (
        <View
          key={at}
          aria-hidden
          style={[styles.cell, isFocused && at === active && styles.active, hasError && styles.error]}
        >
          <Text variant="title2">{value[at]}</Text>
        </View>
      ))}
      <TextInput
        aria-label={label}
        aria-invalid={hasError}
        autoComplete="one-time-code"
        textContentType="oneTimeCode"
        inputMode="numeric"
        caretHidden
        value={value}
        onChangeText={text => onChange(text.replace(/\D/g, '').slice(0, length))}
        onFocus={() => setFocused(true)}
        onBlur={() => setFocused(false)}
        style={styles.input}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center', gap: spacing.condensed },
  cell: {
    flex: 1,
    maxWidth: 48,
    height: 56,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 8,
    borderColor: colors.objectSubtle,
    backgroundColor: colors.brandPrimaryLight,
  },
  active: { borderColor: colors.brandActionBlue },
  error: { borderColor: colors.statusNegative, backgroundColor: colors.brandRedLight },
  input: { ...StyleSheet.absoluteFill, opacity: 0 },
});
