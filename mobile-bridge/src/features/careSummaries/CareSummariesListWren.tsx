import type { StackScreenProps } from '@react-navigation/stack';
import { useEndReached } from '@wren/mobile-ui';
import { withScrollAnimation } from '../../chrome';
import { useAppActions } from '../../contract';
import { handleError } from '../../queries/handleError';
import { CareSummariesList } from './CareSummariesList';
import { useEncountersWren } from './lists.serviceLayer';
import { type CareSummariesRouteParams, CareSummariesStackRoutes } from './routes';

const PAGE_SIZE = 6;

export const CareSummariesListWren = withScrollAnimation(
  ({ navigation }: StackScreenProps<CareSummariesRouteParams, 'CareSummariesListWren'>) => {
    const actions = useAppActions();
    const result = useEncountersWren();
    const { items = [], totalCount = 0 } = result.data?.patient?.encounters ?? {};

    const fetchNextPage = useEndReached(result.loading, items.length, () => {
      if (items.length >= (totalCount ?? Number.POSITIVE_INFINITY)) return;
      // After a failure, scrolling away and back retries.
      result
        .fetchMore({ variables: { offset: items.length, limit: PAGE_SIZE } })
        .catch(error => handleError(error, undefined, actions));
    });

    const rows = items.map(({ encounterId, date, provider }) => ({
      id: encounterId,
      date,
      providerName: provider?.displayName,
      onPress: () => navigation.navigate(CareSummariesStackRoutes.CareSummaryWren, { encounterId }),
    }));

    return <CareSummariesList result={result} rows={rows} onEndReached={fetchNextPage} />;
  },
);
