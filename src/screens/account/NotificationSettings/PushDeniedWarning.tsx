/*
 * Renders the alert for denied push permission as one pressable link. The whole text takes the
 * press, while the translation's `linkText` tag only marks which words look like a link; what a
 * press does is up to the parent.
 */
import { Trans, useTranslation } from 'react-i18next';
import { Pressable, StyleSheet } from 'react-native';
import { Text } from '#/components/base';
import { Alert } from '#/components/partial/Alert';
import { spacing } from '#/components/theme';

export const PushDeniedWarning = ({ onPress }: { onPress: () => void }) => {
  const { t } = useTranslation('screen-NotificationSettings');

  return (
    <Alert style={styles.notice}>
      <Pressable role="link" onPress={onPress}>
        <Text>
          <Trans
            t={t}
            i18nKey="error.pushDenied"
            components={{ linkText: <Text color="brandPrimary" textDecoration="underline" /> }}
          />
        </Text>
      </Pressable>
    </Alert>
  );
};

const styles = StyleSheet.create({ notice: { marginBottom: spacing.standard } });
