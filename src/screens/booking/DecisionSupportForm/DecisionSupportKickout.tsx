/*
 * Closes a questionnaire with the server's message or, if there is none, with a translated default
 * that contains a phone link. It is rendered in place of the form, within the same screen, so it
 * logs a screen view of its own. Its button leaves for the start of the stack.
 */
import { StackActions, useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { Trans, useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { Flex, Icon, RootView, Text, type TextProps } from '#/components/base';
import { BottomButtons } from '#/components/partial';
import { ServerHtml } from '#/components/partial/ServerHtml';
import { logScreenViewEvent } from '#/core/analytics/firebase';
import { AnalyticsSource, AnalyticsUserFlow } from '#/core/analytics/interactionEvents';
import { pressReporter } from '#/core/analytics/pressReporter';
import { settings } from '#/core/settings';
import { callNumber } from '#/core/support/callNumber';
import { useSetAccessibilityFocus } from '#/hooks';

const reportPress = pressReporter(AnalyticsUserFlow.SCHEDULE_VISIT, AnalyticsSource.DECISION_SUPPORT_KICKOUT);

/**
 * The number called is the same setting that the default message displays, so the two can't
 * differ.
 */
const callCallCenter = () => {
  reportPress('Phone number');
  void callNumber(settings.callCenter);
};

/**
 * Trans supplies the link's text from inside the phone tag of the translation. The props are
 * spread last, so they override the defaults given here.
 */
const KickoutMessageLink = (props: TextProps) => (
  <Text role="link" variant="body1Bold" color="brandPrimary" {...props} />
);

/** The end of a flow whose visit can't be booked in the app. */
export const DecisionSupportKickout = ({ kickoutMessage }: { kickoutMessage?: string | null }) => {
  const { t } = useTranslation('screen-DecisionSupportKickout');
  const navigation = useNavigation();
  const { focusRef, setFocus } = useSetAccessibilityFocus();

  // Focus goes to the heading because the form was replaced without a navigation. The effect runs
  // again if setFocus changes, which would log another view, so this relies on that function
  // staying the same between renders.
  useEffect(() => {
    logScreenViewEvent(AnalyticsSource.DECISION_SUPPORT_KICKOUT);
    setFocus();
  }, [setFocus]);

  const done = () => {
    reportPress('Done');
    // Goes to the first screen of the stack, however many lie in between; a plain goBack would
    // undo just one step.
    navigation.dispatch(StackActions.popToTop());
  };

  return (
    <>
      <RootView>
        <Flex gap={6} justifyContent="center" style={styles.content}>
          <Icon name="alert-circle" size={88} color="brandPrimary" style={styles.icon} />
          <Text ref={focusRef} variant="title2" role="heading" textAlign="center">
            {t('kickout.title')}
          </Text>
          {kickoutMessage ? (
            <ServerHtml html={kickoutMessage} style={styles.message} />
          ) : (
            <Text color="textSecondary" style={styles.message}>
              <Trans
                t={t}
                i18nKey="kickout.defaultMessage"
                values={{ telNumber: settings.callCenter }}
                components={{ phone: <KickoutMessageLink onPress={callCallCenter} /> }}
              />
            </Text>
          )}
        </Flex>
      </RootView>
      <BottomButtons isTransparent primary={{ title: t('kickout.done'), onPress: done }} />
    </>
  );
};

/**
 * Growing gives the column the spare height that its centring needs.
 */
const styles = StyleSheet.create({
  content: { flexGrow: 1 },
  icon: { alignSelf: 'center' },
  message: { textAlign: 'center' },
});
