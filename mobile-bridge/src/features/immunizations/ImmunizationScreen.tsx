import type { ErrorLike } from '@apollo/client';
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
  MissingPartNotice,
  RecordList,
  RecordPage,
  RowsLoading,
  rowIcons,
} from '../../panels';
import { byBrand, SvgAssets } from '../../pictures';
import { useImmunizations, type Vaccine } from './immunizations.serviceLayer';
import { type ImmunizationRouteParams, ImmunizationStackRoutes } from './routes';

const getListIcon = byBrand(SvgAssets.NeedleKestrel, SvgAssets.Needle);

const source = AnalyticSegmentSource.viewImmunizations;

interface ImmunizationsViewProps {
  immunizations: Vaccine[];
  loading: boolean;
  error?: ErrorLike;
  onOpen: (vaccine: Vaccine) => void;
}

const ImmunizationsView = ({ immunizations, loading, error, onOpen }: ImmunizationsViewProps) => {
  const { t } = useTranslation('immunizations');
  const { appContext } = useApp();
  const secondary = { style: { color: useTheme().theme.colors['color-text-secondary'] } };
  const vaccines = immunizations.filter(({ name }) => name);

  if (checkAccountError(appContext, error)) {
    return (
      <RootView>
        <HeaderDefault title={t('immunizations')} />
        <ConnectAccountErrorScreen />
      </RootView>
    );
  }
  return (
    <RecordPage
      state={loadState({ data: immunizations, loading, error }, vaccines)}
      error={error}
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
            onPress={() => onOpen(vaccine)}
          />
        )}
        ListHeaderComponent={
          <>
            <LargeTitle />
            {error && <MissingPartNotice text={t('notLoaded')} />}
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
};

export const ImmunizationScreen = withScrollAnimation(
  ({ navigation }: StackScreenProps<ImmunizationRouteParams, 'ImmunizationLandingScreen'>) => {
    const recordEvent = useAnalytics();
    const { data, loading, error } = useImmunizations();

    useEffect(() => {
      recordEvent(AnalyticEventName.viewImmunizations, { source: AnalyticSegmentSource.myHealth });
    }, [recordEvent]);

    return (
      <ImmunizationsView
        immunizations={data ?? []}
        loading={loading}
        error={error}
        onOpen={vaccine => navigation.navigate(ImmunizationStackRoutes.DetailScreen, { vaccine, source })}
      />
    );
  },
);
