import { useTranslation } from 'react-i18next';
import { Pressable, StyleSheet, View } from 'react-native';
import { Radio, Text } from '#/components/base';
import { spacing } from '#/components/theme';
import type { InputProps } from './types';

export const YesNoAnswer = ({
  trueLabel,
  falseLabel,
  value,
  onChange,
  disabled,
  accessibilityLabel,
}: InputProps) => {
  const { t } = useTranslation('screen-DecisionSupportForm');
  const labels = { true: trueLabel || t('yes'), false: falseLabel || t('no') };

  return (
    <View role="radiogroup" aria-label={accessibilityLabel}>
      {Object.entries(labels).map(([answer, label]) => (
        <Pressable
          key={answer}
          role="radio"
          aria-checked={value === answer}
          disabled={disabled}
          onPress={() => onChange(answer)}
          style={styles.row}
        >
          <Radio checked={value === answer} disabled={disabled} />
          <Text variant="body1Bold" style={styles.label}>
            {label}
          </Text>
        </Pressable>
      ))}
    </View>
  );
};

const styles = StyleSheet.create({
  row: { minHeight: 48, flexDirection: 'row', alignItems: 'center', gap: spacing.standard },
  label: { flexShrink: 1 },
});
