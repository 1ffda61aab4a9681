import type { StackScreenProps } from '@react-navigation/stack';
import { loadState, useTheme, WuiListItem } from '@wren/mobile-ui';
import { useEffect } from 'react';
import { useTranslation } from 'react-i18next';
import { AnalyticEventName, AnalyticSegmentSource, useAnalytics } from '../../analytics';
import { HeaderDefault, RootView, withScrollAnimation } from '../../chrome';
import { AppContextType, useApp } from '../../contract';
import { formatDate } from '../../formats';
import {
  ConnectAccountErrorScreen,
  checkAccountError,
  LargeTitle,
  ListEmpty,
  LiveChatBannerView,
  RecordList,
  RecordPage,
  RowsLoading,
  rowIcons,
} from '../../panels';
import { SvgAssets } from '../../pictures';
import { useImmunizations } from './immunizations.serviceLayer';
import { type ImmunizationRouteParams, ImmunizationStackRoutes } from './routes';

const getListIcon = (appContext: AppContextType) =>
  appContext === AppContextType.kestrel ? SvgAssets.NeedleKestrel : SvgAssets.Needle;

const source = AnalyticSegmentSource.viewImmunizations;

export const ImmunizationScreen = withScrollAnimation(
  ({ navigation }: StackScreenProps<ImmunizationRouteParams, 'ImmunizationLandingScreen'>) => {
    const { t } = useTranslation('immunizations');
    const { appContext } = useApp();
    const secondary = { style: { color: useTheme().theme.colors['color-text-secondary'] } };
    const recordEvent = useAnalytics();
    const result = useImmunizations();
    const vaccines = result.data?.filter(({ name }) => name) ?? [];

    useEffect(() => {
      recordEvent(AnalyticEventName.viewImmunizations, { source: AnalyticSegmentSource.myHealth });
    }, [recordEvent]);

    if (checkAccountError(appContext, result.error)) {
      return (
        <RootView>
          <HeaderDefault title={t('immunizations')} />
          <ConnectAccountErrorScreen />
        </RootView>
      );
    }
    return (
      <RecordPage
        state={loadState(result, result.data)}
        error={result.error}
        source={source}
        loadingView={<RowsLoading testID="immunizations-loading" />}
      >
        <RecordList
          data={vaccines}
          keyExtractor={({ id, administeredDate }) => `${id} ${administeredDate}`}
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
              {appContext === AppContextType.wren && vaccines.length > 0 && <LiveChatBannerView />}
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
