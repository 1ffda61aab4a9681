/*
 * Combines the host's outages, the banner flag and the dismissals in the store into the outage for
 * one source. Each answer is also merged into the store, whose entry under the source's name is
 * then compared with the outage at hand.
 */
import { useQuery } from '@apollo/client/react';
import { useEffect, useState } from 'react';
import { useSelector } from 'react-redux';
import { FeatureStatus, RemoteConfigKeys } from '#/core/flags/remoteSwitches';
import { useFeatureStatus } from '#/core/flags/useFeatureStatus';
import type { GetOutagesQuery } from '#/core/graphql/host.generated';
import { actions, DISMISSED, selectors } from '#/core/store/outage';
import { useThunkDispatch } from '#/core/store/useThunkDispatch';
import { GET_OUTAGES } from './outages.host';

type Outage = NonNullable<GetOutagesQuery['outages']>[number];

export const useQueryOutages = () => useQuery(GET_OUTAGES);

/** The outage to show a banner for at `source`, if any. */
export const useOutages = (source: string) => {
  const dispatch = useThunkDispatch();
  const seen = useSelector(selectors.outageSelector)[source];
  const bannerSwitch = useFeatureStatus(RemoteConfigKeys.OUTAGE_BANNER, FeatureStatus.Disabled);
  const [outage, setOutage] = useState<Outage>();
  const outages = useQueryOutages().data?.outages;

  useEffect(() => {
    if (!outages) return;
    const current = outages.find(candidate => candidate.source === source && candidate.showOutage);
    if (current) setOutage(current);
    // A missing outageId becomes an empty string here and in the comparison below, so that the two
    // can match.
    const merged = outages.map(({ source: name, outageId }) => [
      name,
      { name, outageId: outageId ?? '', occurrences: 0 },
    ]);
    dispatch(actions.mergeOutages(Object.fromEntries(merged)));
  }, [outages, source, dispatch]);

  // A flag without a value hides the banner too.
  if (!bannerSwitch || bannerSwitch === FeatureStatus.Disabled || !outage) return undefined;
  const isDismissed = seen?.outageId === (outage.outageId ?? '') && seen.occurrences === DISMISSED;
  // A dismissed outage is still returned, with showOutage false, so callers have to check that
  // field as well as undefined.
  return { ...outage, showOutage: !outage.dismissable || !isDismissed };
};
