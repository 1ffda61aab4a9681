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

/** Where a visit is booked: in the page itself, on the public web site, or nowhere. */
export const useBookingMode = () => {
  const isSignedIn = useSelector(selectors.isAuthenticatedSelector);
  const [[hasAppointments, hasPublicScheduler], setSwitches] = useState([false, false]);

  // Read together, or a patient would see the public button until the slower switch arrives.
  useEffect(() => {
    void Promise.all([
      isOn(RemoteConfigKeys.ORIOLE_APPOINTMENTS),
      isOn(RemoteConfigKeys.ORIOLE_PUBLIC_SCHEDULER),
    ]).then(setSwitches);
  }, []);

  if (hasAppointments && isSignedIn) return 'embedded';
  return hasPublicScheduler ? 'public' : undefined;
};
