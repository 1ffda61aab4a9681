import { useEffect, useState } from 'react';
import { useSelector } from 'react-redux';
import {
  FeatureStatus,
  getRemoteConfigFeatureFlags,
  RemoteConfigKeys,
} from '../../../core/flags/remoteSwitches';
import { selectors } from '../../../core/store/auth';

const isOn = async (key: RemoteConfigKeys) =>
  (await getRemoteConfigFeatureFlags(key, FeatureStatus.Disabled)) === FeatureStatus.Enabled;

/** Where a visit is booked: on this screen, on the public website, or nowhere. */
export const useBookingMode = () => {
  const isSignedIn = useSelector(selectors.isAuthenticatedSelector);
  const [[hasAppointments, hasPublicScheduler], setSwitches] = useState([false, false]);

  // Fetched together, or the public button would flash until the slower flag arrives.
  useEffect(() => {
    void Promise.all([
      isOn(RemoteConfigKeys.ORIOLE_APPOINTMENTS),
      isOn(RemoteConfigKeys.ORIOLE_PUBLIC_SCHEDULER),
    ]).then(setSwitches);
  }, []);

  if (hasAppointments && isSignedIn) return 'embedded';
  return hasPublicScheduler ? 'public' : undefined;
};
