/*
 * Lists the decision support flows from the query and sends the user on from the row pressed.
 * Pressing a row is reported first; then openFlow leads either to an external page or to the
 * in-app form, which gets only the flow's id and loads the rest itself. Fixed entries for other
 * services and the FAQ accompany the fetched rows.
 */
import { pageOriginOf, webSession } from '@wren/device';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { Flex, ListItem, RootView, Spinner, Text } from '#/components/base';
import { Alert, CtaCard, ErrorMessage } from '#/components/partial';
import { AnalyticsSource, AnalyticsUserFlow } from '#/core/analytics/interactionEvents';
import { pressReporter } from '#/core/analytics/pressReporter';
import { type Flow, useQueryDecisionSupportFlows } from '#/core/booking/decisionSupport.host';
import { jump } from '#/core/routing';
import { useGoBack } from '#/core/routing/useGoBack';

const reportPress = pressReporter(AnalyticsUserFlow.SCHEDULE_VISIT, AnalyticsSource.DECISION_FLOW);

/**
 * The external page needs the flag, a URL and an origin that pageOriginOf accepts. If one of them
 * is lacking, the flow opens as a form, so a flow with the flag set but no URL still leads
 * somewhere. A page that fails to open is ignored.
 */
const openFlow = ({ id, title, experianUrl, useExperianUrl }: Flow) => {
  reportPress(title);
  // In a browser, a "javascript:" URL would run with access to the app's tokens.
  if (useExperianUrl && experianUrl && pageOriginOf(experianUrl))
    webSession.showPrivately(experianUrl).catch(() => {});
  else jump('DecisionSupportForm', { flowId: id });
};

const openMoreServices = () => {
  // The fixed entries report constant English text, so the reported names don't vary with the
  // app's language.
  reportPress('Something else?');
  jump('MoreServicesComing');
};

const openFaq = () => {
  reportPress('View FAQ');
  jump('FaqStack');
};

const Row = ({ title, onPress }: { title: string; onPress: () => void }) => (
  <ListItem onPress={onPress}>
    <Text variant="body1Bold" style={styles.rowTitle}>
      {title}
    </Text>
  </ListItem>
);

/** The bookable types of care, each opening a questionnaire or an external page. */
export const DecisionFlow = () => {
  const { t } = useTranslation('screen-DecisionFlow');
  const goBack = useGoBack();
  const { data, error, loading } = useQueryDecisionSupportFlows();
  const flows = data?.decisionSupportFlows;

  // A query that ends without flows counts as a failure, and so does an error that comes with
  // data. An empty list is no failure: it is truthy, so the "something else" row still appears.
  if (error || (!loading && !flows)) {
    return <ErrorMessage subtitle={t('error.subtitle')} buttonLabel={t('error.cta')} onPress={goBack} />;
  }
  return (
    <RootView>
      <Flex gap={6}>
        <Text variant="title1" role="heading">
          {t('title')}
        </Text>
        <Alert variant="warning">
          <Text>{t('warning')}</Text>
        </Alert>
        {flows ? (
          <View>
            {flows.map(flow => (
              <Row key={flow.id} title={flow.title} onPress={() => openFlow(flow)} />
            ))}
            <Row title={t('somethingElse')} onPress={openMoreServices} />
          </View>
        ) : (
          <Spinner style={styles.spinner} />
        )}
        <CtaCard
          title={t('faq.title')}
          subTitle={t('faq.subtitle')}
          buttonTitle={t('faq.cta')}
          onPressButton={openFaq}
        />
      </Flex>
    </RootView>
  );
};

/**
 * Shrinking lets a long title wrap within its row instead of running past the edge.
 */
const styles = StyleSheet.create({ rowTitle: { flexShrink: 1 }, spinner: { alignSelf: 'center' } });
