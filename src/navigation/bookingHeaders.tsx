import type { StackHeaderProps } from '@react-navigation/stack';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { IconButton } from '#/components/base';
import { AddressHeader } from '#/components/partial/AddressHeader';
import { BackButtonHeader } from '#/components/partial/BackButtonHeader';
import { colors } from '#/components/theme';
import { AnalyticsSource, AnalyticsUserFlow } from '#/core/analytics/interactionEvents';
import { pressReporter } from '#/core/analytics/pressReporter';
import { hasProviderFilters, hasTimeFilters, SINGLE_PROVIDER_FILTER } from '#/core/booking/filters';
import { jump, type Routes, useRouteParams } from '#/core/routing';
import { useAvailabilitySearch } from '#/hooks';
import { aboveScreen, overScreen } from './headers';

interface FilterButtonProps {
  source: AnalyticsSource;
  hasChanges: boolean;
  filterParams?: Routes['ProviderFilter'];
}

const FilterButton = ({ source, hasChanges, filterParams }: FilterButtonProps) => {
  const { t } = useTranslation('navigator-BookAppointmentStack');

  const openFilter = () => {
    pressReporter(AnalyticsUserFlow.SCHEDULE_VISIT, source)('Filter (icon)');
    jump('ProviderFilter', filterParams);
  };

  return (
    <View>
      <IconButton
        icon="sliders"
        size="small"
        variant={hasChanges ? 'secondaryInverse' : 'secondary'}
        hitSlop={10}
        aria-label={t('accessibility.changeFilters')}
        onPress={openFilter}
      />
      {hasChanges && <View testID="filters-changed" style={styles.dot} />}
    </View>
  );
};

const SearchHeader = (props: StackHeaderProps) => {
  const { flowSessionId } = useRouteParams<'ProviderAvailabilitySearch'>();
  const { variables, geoRadius } = useAvailabilitySearch();
  const filterButton = (
    <FilterButton
      source={AnalyticsSource.PROVIDER_AVAILABILITY_SEARCH}
      hasChanges={hasTimeFilters(variables) || hasProviderFilters(variables, geoRadius)}
    />
  );

  return <AddressHeader {...props} icon={flowSessionId ? 'x' : 'arrow-left'} accessoryView={filterButton} />;
};

const SingleProviderHeader = (props: StackHeaderProps) => {
  const { flowSessionId, disableConfirmAbandonDecisionSupport } = useRouteParams<'ProviderAvailabilities'>();
  const { variables } = useAvailabilitySearch();
  const leavesFlow = flowSessionId && !disableConfirmAbandonDecisionSupport;
  const filterButton = (
    <FilterButton
      source={AnalyticsSource.PROVIDER_AVAILABILITIES}
      hasChanges={hasTimeFilters(variables)}
      filterParams={SINGLE_PROVIDER_FILTER}
    />
  );

  return <BackButtonHeader {...props} icon={leavesFlow ? 'x' : 'arrow-left'} accessoryView={filterButton} />;
};

export const searchHeader = overScreen(props => <SearchHeader {...props} />);
export const singleProviderHeader = aboveScreen(props => <SingleProviderHeader {...props} />);

const styles = StyleSheet.create({
  dot: {
    position: 'absolute',
    top: 7,
    right: 8,
    width: 6,
    height: 6,
    borderRadius: 3,
    backgroundColor: colors.objectInverse,
    pointerEvents: 'none',
  },
});
