/*
 * Thanks the user for the feedback and offers two ways out: the dashboard, or back to the form for
 * another message. The title depends on the `isBugReport` route parameter, which the form sets by
 * comparing the topic's value with 'bug_report'.
 */
import { useTranslation } from 'react-i18next';
import { DeviceEventEmitter, StyleSheet, View } from 'react-native';
import { IconRoundRect, RootView, Text } from '#/components/base';
import { BottomButtons } from '#/components/partial/BottomButtons';
import { spacing } from '#/components/theme';
import { jump, useRouteParams } from '#/core/routing';
import { useGoBack } from '#/core/routing/useGoBack';
import { CLEAR_FORM } from './clearForm';

/**
 * Half of it is the corner radius, 98 / 2 = 49, which turns the square into a circle.
 */
const CIRCLE = 98;

export const FeedbackSubmitted = () => {
  const { t } = useTranslation('screen-Feedback-FeedbackSubmitted');
  const goBack = useGoBack();
  const { isBugReport } = useRouteParams<'FeedbackSubmitted'>();

  const submitMore = () => {
    // Emitted first: listeners run synchronously, so the form has been told to reset before it
    // comes back into view.
    DeviceEventEmitter.emit(CLEAR_FORM);
    goBack();
  };

  return (
    <>
      <RootView>
        <View style={styles.content}>
          <IconRoundRect
            size={CIRCLE}
            iconName="check"
            iconSize={42}
            iconColor="objectInverse"
            backgroundColor="brandSecondary"
            style={styles.circle}
          />
          <Text variant="title1" role="heading" textAlign="center">
            {t(isBugReport ? 'bugReportTitle' : 'feedbackTitle')}
          </Text>
          <Text textAlign="center">{t('subtitle')}</Text>
        </View>
      </RootView>
      <BottomButtons
        variant="vertical"
        primary={{ title: t('buttonPrimary'), onPress: () => jump('Dashboard') }}
        secondary={{ title: t('buttonSecondary'), onPress: submitMore }}
      />
    </>
  );
};

const styles = StyleSheet.create({
  content: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: spacing.gutter },
  circle: { borderRadius: CIRCLE / 2 },
});
