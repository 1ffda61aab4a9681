import { useSelector } from 'react-redux';
import { FeatureStatus, RemoteConfigKeys } from '#/core/flags/remoteSwitches';
import { useFeatureStatus } from '#/core/flags/useFeatureStatus';
import { selectors } from '#/core/store/auth';

/** Where a visit is booked: on this screen, on the public website, or nowhere. Undefined while that loads. */
export const useBookingMode = () => {
  const isSignedIn = useSelector(selectors.isAuthenticatedSelector);
  const appointments = useFeatureStatus(RemoteConfigKeys.ORIOLE_APPOINTMENTS, FeatureStatus.Disabled);
  const scheduler = useFeatureStatus(RemoteConfigKeys.ORIOLE_PUBLIC_SCHEDULER, FeatureStatus.Disabled);

  // Waits for both, or the public button would flash until the slower flag arrives.
  if (appointments === undefined || scheduler === undefined) return undefined;
  if (appointments === FeatureStatus.Enabled && isSignedIn) return 'embedded';
  return scheduler === FeatureStatus.Enabled ? 'public' : 'none';
};
