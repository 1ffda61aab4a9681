import type { StackScreenProps } from '@react-navigation/stack';
import { getSpaceFromToken, loadState, themedStyles, useTheme, WuiSkeleton } from '@wren/mobile-ui';
import { useEffect } from 'react';
import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet, View } from 'react-native';
import { AnalyticEventName, AnalyticSegmentSource, useAnalytics } from '../../../analytics';
import {
  Divider,
  HeaderDefault,
  RootView,
  useScrollAnimationHandler,
  withScrollAnimation,
} from '../../../chrome';
import { NavigationMap, useAppActions } from '../../../contract';
import { hasBody, letterAsHtml, openPdfViewer } from '../../../documents/letters';
import { dateFormats, formatDate } from '../../../formats';
import { ErrorScreen, MissingPartNotice } from '../../../panels';
import type { CareSummariesRouteParams } from '../routes';
import { CTA } from './CTA';
import { composeRequest } from './composeRequest';
import { Diagnoses } from './Diagnoses';
import { type Encounter, useEncounterWren } from './encounter.serviceLayer';
import { Orders } from './Orders';
import { ProviderNote } from './ProviderNote';
import { Summary } from './Summary';
import { UpcomingVisits } from './UpcomingVisits';
import { Vitals } from './Vitals';

const source = AnalyticSegmentSource.N_A;

const SummaryLoading = () => {
  const styles = getStylesWithTheme(useTheme().theme);
  return (
    <View testID="care-summary-loading" role="progressbar" aria-label="Loading" style={styles.loading}>
      <View style={styles.spread}>
        <WuiSkeleton.Text width="50%" />
        <WuiSkeleton.Text width="20%" />
      </View>
      <WuiSkeleton.Text width="30%" />
      <WuiSkeleton.Text width="35%" />
      <WuiSkeleton.Text width="28%" />
      <WuiSkeleton.List variant="smallIconInfo" />
    </View>
  );
};

export const CareSummaryWren = withScrollAnimation(
  ({ route }: StackScreenProps<CareSummariesRouteParams, 'CareSummaryWren'>) => {
    const { t } = useTranslation('careSummaries');
    const { navigate } = useAppActions();
    const styles = getStylesWithTheme(useTheme().theme);
    const recordEvent = useAnalytics();
    const onScroll = useScrollAnimationHandler();
    const result = useEncounterWren(route.params);
    const { encounter, demographics, appointments, letters } = result.data?.patient ?? {};
    const letter = letters?.items[0];
    const isPDFSupported = hasBody(letter);
    const state = loadState(result, encounter);

    useEffect(() => {
      recordEvent(AnalyticEventName.viewCareSummaryDetails, { source });
    }, [recordEvent]);

    const recorded = (event: AnalyticEventName, act: () => unknown) => () => {
      recordEvent(event, { source });
      act();
    };

    const sections = (shown: Encounter) => {
      const fileName = [demographics?.lastName, demographics?.firstName, 'CareSummary', shown.encounterDate]
        .filter(Boolean)
        .join('_');
      const openPdf = () => letter && openPdfViewer(letterAsHtml(letter), fileName);
      const compose = () => navigate(composeRequest(shown));
      const schedule = () => navigate(new NavigationMap('scheduler', new Map()).toJson());
      return (
        <>
          <Summary
            encounter={shown}
            isPDFSupported={isPDFSupported}
            onPressShare={recorded(AnalyticEventName.viewCareSummaryClickShare, openPdf)}
            onViewFullSummary={recorded(AnalyticEventName.viewCareSummaryClickViewFullSummaryInPDF, openPdf)}
          />
          <ProviderNote
            encounter={shown}
            isIncomplete={Boolean(result.error)}
            goToMessages={recorded(AnalyticEventName.viewCareSummaryClickSendAMessage, compose)}
          />
          <Diagnoses encounter={shown} />
          <Orders encounter={shown} />
          <Vitals encounter={shown} />
          <UpcomingVisits
            appointments={appointments}
            goToScheduler={recorded(AnalyticEventName.viewCareSummaryClickBookVisit, schedule)}
          />
          <Divider style={styles.divider} />
          <CTA
            isPDFSupported={isPDFSupported}
            goToMessages={recorded(AnalyticEventName.viewCareSummaryClickSendAMessageToMyProvider, compose)}
            onSharePress={recorded(AnalyticEventName.viewCareSummaryClickShareBottom, openPdf)}
          />
        </>
      );
    };

    return (
      <RootView>
        <HeaderDefault title={formatDate(encounter?.encounterDate ?? '', dateFormats.fullDate) ?? ''} />
        <ScrollView onScroll={onScroll} scrollEventThrottle={5} contentContainerStyle={styles.page}>
          {(state === 'failed' || state === 'empty') && (
            <ErrorScreen error={result.error} source={AnalyticSegmentSource.viewCareSummaries} />
          )}
          {state === 'loading' && <SummaryLoading />}
          {encounter && result.error && (
            <View style={styles.notice}>
              <MissingPartNotice text={t('partNotLoaded')} />
            </View>
          )}
          {encounter && sections(encounter)}
        </ScrollView>
      </RootView>
    );
  },
);

const getStylesWithTheme = themedStyles(({ spacing }) =>
  StyleSheet.create({
    page: { paddingHorizontal: getSpaceFromToken(spacing['space-100']) },
    // It brings its own inset.
    notice: { marginHorizontal: -getSpaceFromToken(spacing['space-100']) },
    loading: {
      gap: getSpaceFromToken(spacing['space-80']),
      marginTop: getSpaceFromToken(spacing['space-100']),
    },
    spread: { flexDirection: 'row', justifyContent: 'space-between' },
    divider: { marginBottom: getSpaceFromToken(spacing['space-160']) },
  }),
);
