import { AnalyticEventName, AnalyticSegmentSource, useAnalytics } from '../../analytics';
import { withScrollAnimation } from '../../chrome';
import { hasBody, openLetter } from '../../documents/letters';
import { newestFirst } from '../../formats';
import { CareSummariesList } from './CareSummariesList';
import { useEncountersKestrel } from './lists.serviceLayer';

export const CareSummariesListKestrel = withScrollAnimation(() => {
  const recordEvent = useAnalytics();
  const result = useEncountersKestrel();
  const { patientsCareSummaries, summaryCareRecords, letterEpisodes } = result.data?.patient ?? {};
  const letters = [patientsCareSummaries, summaryCareRecords, letterEpisodes].flatMap(
    list => list?.items ?? [],
  );

  const rows = newestFirst(letters.filter(hasBody), letter => letter.createdDatetime).map(letter => ({
    id: letter.letterId,
    date: letter.createdDatetime,
    providerName: letter.provider?.displayName,
    onPress: () => {
      recordEvent(AnalyticEventName.viewCareSummary, { source: AnalyticSegmentSource.N_A });
      void openLetter(letter);
    },
  }));

  return <CareSummariesList result={result} rows={rows} />;
});
