/*
 * Lists the patient's vaccines and opens the detail screen for the one pressed. The query result
 * is reduced to the named vaccines, and that reduced list feeds the load state, the rows and the
 * chat banner check alike. The pressed vaccine is handed over in the route params, which spares
 * the detail screen a query of its own.
 */
import type { StackScreenProps } from '@react-navigation/stack';
import { loadState, useTheme, WuiListItem } from '@wren/mobile-ui';
import { useEffect } from 'react';
import { useTranslation } from 'react-i18next';
import { AnalyticEventName, AnalyticSegmentSource, useAnalytics } from '../../analytics';
import { withScrollAnimation } from '../../chrome';
import { AppContextType, useApp } from '../../contract';
import { formatDate } from '../../formats';
import {
  LargeTitle,
  ListEmpty,
  LiveChatBannerView,
  MissingPartNotice,
  RecordList,
  RecordPage,
  RowsLoading,
  rowIcons,
} from '../../panels';
import { byBrand, SvgAssets } from '../../pictures';
import { useImmunizations } from './immunizations.serviceLayer';
import { type ImmunizationRouteParams, ImmunizationStackRoutes } from './routes';

const getListIcon = byBrand(SvgAssets.NeedleKestrel, SvgAssets.Needle);

const source = AnalyticSegmentSource.viewImmunizations;

export const ImmunizationScreen = withScrollAnimation(
  ({ navigation }: StackScreenProps<ImmunizationRouteParams, 'ImmunizationLandingScreen'>) => {
    const { t } = useTranslation('immunizations');
    const { appContext } = useApp();
    const secondary = { style: { color: useTheme().theme.colors['color-text-secondary'] } };
    const recordEvent = useAnalytics();
    const result = useImmunizations();
    // Drops vaccines whose name is null or empty, since the name is the row's title. Stays
    // undefined while there is no data, which differs from an empty list after loading.
    const vaccines = result.data?.filter(({ name }) => name);

    // The event's source is the place the patient came from; the module's `source` is this screen,
    // passed to the page and to the detail screen.
    useEffect(() => {
      recordEvent(AnalyticEventName.viewImmunizations, { source: AnalyticSegmentSource.myHealth });
    }, [recordEvent]);

    // An error can come together with data, so the notice sits in the list header, above whatever
    // rows did load. Row keys are positions, which can't collide but do shift if the list is
    // reordered. The chat banner needs the `wren` context and at least one named vaccine.
    return (
      <RecordPage
        state={loadState(result, vaccines)}
        error={result.error}
        source={source}
        loadingView={<RowsLoading testID="immunizations-loading" />}
      >
        <RecordList
          data={vaccines}
          keyExtractor={(_, at) => String(at)}
          renderItem={({ item: vaccine }) => (
            <WuiListItem
              title={vaccine.name ?? undefined}
              subtitle={formatDate(vaccine.administeredDate ?? '', 'MMM dd, yyyy') ?? ''}
              subtitleProps={secondary}
              {...rowIcons(getListIcon(appContext))}
              onPress={() => navigation.navigate(ImmunizationStackRoutes.DetailScreen, { vaccine, source })}
            />
          )}
          ListHeaderComponent={
            <>
              <LargeTitle />
              {result.error && <MissingPartNotice text={t('notLoaded')} />}
              {appContext === AppContextType.wren && Boolean(vaccines?.length) && <LiveChatBannerView />}
            </>
          }
          ListEmptyComponent={
            <ListEmpty
              title={t('noImmunizations')}
              content={t('noImmunizationDesc')}
              iconWren={<SvgAssets.NoImmunizationsWren />}
            />
          }
        />
      </RecordPage>
    );
  },
);
