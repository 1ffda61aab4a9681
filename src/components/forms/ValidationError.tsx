import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { Icon, Text } from '#/components/base';
import { spacing } from '#/components/theme';

export enum ValidationErrorState {
  DEFAULT = 0,
  FAILED = 1,
  PASSED = 2,
}

interface ValidationErrorProps {
  state?: ValidationErrorState;
  text: string;
}

const COLORS = {
  [ValidationErrorState.DEFAULT]: 'textPrimary',
  [ValidationErrorState.FAILED]: 'textRed',
  [ValidationErrorState.PASSED]: 'textGreen',
} as const;

/** One row of a checklist of rules. */
export const ValidationError = ({ state = ValidationErrorState.DEFAULT, text }: ValidationErrorProps) => {
  const { t } = useTranslation('partial-Password-Component');
  const isPassed = state === ValidationErrorState.PASSED;
  const color = COLORS[state];

  return (
    <View role="listitem" style={styles.row}>
      <View style={styles.mark}>
        {isPassed ? (
          <Icon name="check" size={16} color={color} accessible aria-label={t('accessibility.passed')} />
        ) : (
          <Text variant="body2" color={color} aria-hidden>
            {'• '}
          </Text>
        )}
      </View>
      <Text variant={isPassed ? 'body2Bold' : 'body2'} color={color} style={styles.text}>
        {text}
      </Text>
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', marginTop: spacing.base },
  mark: { width: spacing.gutter, alignItems: 'center' },
  text: { flexShrink: 1 },
});
