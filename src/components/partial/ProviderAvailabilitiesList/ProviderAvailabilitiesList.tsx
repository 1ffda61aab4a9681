import { WuiRefreshControl } from '@wren/mobile-ui';
import { useEffect } from 'react';
import { useTranslation } from 'react-i18next';
import { SectionList, type SectionListProps, StyleSheet, View } from 'react-native';
import { Divider, Spinner } from '#/components/base';
import { ErrorMessage } from '#/components/partial/ErrorMessage';
import { colors, spacing } from '#/components/theme';
import { useSetAccessibilityFocus } from '#/core/accessibility';
import type { AnalyticsSource, AnalyticsUserFlow } from '#/core/analytics/interactionEvents';
import { pressReporter } from '#/core/analytics/pressReporter';
import type { Availability } from '#/core/booking/availabilities.host';
import type { SearchVariables } from '#/core/booking/availabilitySearch';
import { DayHeader } from './DayHeader';
import { MyProvider } from './MyProvider';
import { NoResults } from './NoResults';
import { ProviderAvailabilitiesListItem, type SlotProps } from './ProviderAvailabilitiesListItem';
import { useAvailabilityPages } from './useAvailabilityPages';

interface ProviderAvailabilitiesListProps
  extends SlotProps,
    Pick<SectionListProps<Availability>, 'style' | 'contentContainerStyle'> {
  variables: SearchVariables;
  paddingHorizontal?: number;
  isSingleProvider?: boolean;
  analyticsParams?: { user_flow: AnalyticsUserFlow; source: AnalyticsSource };
}

const keyOf = ({ timeSlots }: Availability, index: number) => timeSlots[0]?.availabilityId ?? String(index);
const RowDivider = () => <Divider marginVertical="standard" />;
const renderDayDivider = () => <Divider style={styles.dayDivider} />;

/** A search's open slots, grouped by day. */
export const ProviderAvailabilitiesList = ({
  variables,
  paddingHorizontal,
  isSingleProvider = false,
  analyticsParams,
  style,
  contentContainerStyle,
  ...slotProps
}: ProviderAvailabilitiesListProps) => {
  const { t } = useTranslation('partial-ProviderAvailabilitiesList');
  const results = useAvailabilityPages(variables);
  const { focusRef, setFocus } = useSetAccessibilityFocus();
  useEffect(setFocus, [setFocus]);

  const reportPress = analyticsParams
    ? pressReporter(analyticsParams.user_flow, analyticsParams.source)
    : () => {};

  const withoutRows = () => {
    if (results.state === 'empty')
      return (
        <NoResults variables={variables} isSingleProvider={isSingleProvider} reportPress={reportPress} />
      );
    if (results.state === 'failed') {
      return (
        <ErrorMessage
          title={t('error.title')}
          subtitle={t('error.subtitle')}
          buttonLabel={t('error.cta')}
          onPress={results.retry}
        />
      );
    }
    return (
      <View style={styles.loading}>
        <Spinner ref={focusRef} />
      </View>
    );
  };

  return (
    <SectionList
      sections={results.sections}
      keyExtractor={keyOf}
      renderItem={({ item }) => (
        <ProviderAvailabilitiesListItem availability={item} inset={paddingHorizontal} {...slotProps} />
      )}
      renderSectionHeader={({ section }) => <DayHeader date={section.title} inset={paddingHorizontal} />}
      renderSectionFooter={renderDayDivider}
      ItemSeparatorComponent={RowDivider}
      ListHeaderComponent={
        results.myProviderPages && (
          <MyProvider
            pages={results.myProviderPages}
            inset={paddingHorizontal}
            variables={variables}
            reportPress={reportPress}
            {...slotProps}
          />
        )
      }
      ListEmptyComponent={withoutRows()}
      ListFooterComponent={
        results.hasNextPage ? (
          <View style={styles.footer}>{results.isFetchingMore && <Spinner />}</View>
        ) : null
      }
      onEndReached={results.onEndReached}
      onEndReachedThreshold={0.9}
      onScroll={results.retryFailedPage}
      refreshControl={<WuiRefreshControl refreshing={results.isRefreshing} onRefresh={results.refresh} />}
      style={[styles.list, style]}
      contentContainerStyle={[styles.content, { paddingHorizontal }, contentContainerStyle]}
    />
  );
};

const SPINNER_SIZE = 24;

const styles = StyleSheet.create({
  list: { flex: 1, backgroundColor: colors.backgroundPrimary },
  content: { flexGrow: 1, paddingBottom: spacing.expanded },
  loading: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  dayDivider: { marginTop: spacing.standard, marginBottom: spacing.gutter },
  // A fixed height, spinner or not: a change in content size fires `onEndReached` again, which would retry a
  // failing request in a loop.
  footer: { height: SPINNER_SIZE + 2 * spacing.expanded, alignItems: 'center', justifyContent: 'center' },
});
