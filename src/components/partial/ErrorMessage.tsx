import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { Button, type ButtonProps, Text } from '#/components/base';
import { spacing } from '#/components/theme';

interface ErrorMessageProps extends Omit<ButtonProps, 'title' | 'children'> {
  title?: string;
  subtitle?: string;
  buttonLabel?: string;
}

/** An error state. Shows a retry button when given a label or a handler. */
export const ErrorMessage = ({ title, subtitle, buttonLabel, ...rest }: ErrorMessageProps) => {
  const { t } = useTranslation('partial-ErrorMessage');

  return (
    <View style={styles.panel}>
      <Text variant="title3" role="heading" textAlign="center">
        {title || t('somethingWentWrong')}
      </Text>
      <Text variant="body2" color="textSecondary" textAlign="center" style={styles.subtitle}>
        {subtitle || t('errorEncountered')}
      </Text>
      {(buttonLabel || rest.onPress) && (
        <Button variant="tertiary" {...rest}>
          {buttonLabel || t('tryAgain')}
        </Button>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  panel: { flex: 1, alignItems: 'center', justifyContent: 'center', marginHorizontal: spacing.expanded },
  subtitle: { marginVertical: spacing.expanded },
});
