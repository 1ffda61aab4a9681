import { Platform } from 'react-native';
import { AnalyticEventName, AnalyticSegmentSource, type useAnalytics } from '../../../analytics';
import { linkToDepartmentPhone } from './departmentLinks';

export const CALL_FAILED = 'Cannot make that call at the moment';

export const dial = async (phone: string) => {
  try {
    await linkToDepartmentPhone(phone);
  } catch {
    throw new Error(CALL_FAILED);
  }
};

interface CallLocation {
  recordAnalyticEvent: ReturnType<typeof useAnalytics>;
  formattedPhoneToDial: string;
  openCallModalNonIOS: (() => void) | null;
}

/** iOS confirms a call itself; elsewhere a sheet does. */
export const handleCallLocation = async ({
  recordAnalyticEvent,
  formattedPhoneToDial,
  openCallModalNonIOS,
}: CallLocation) => {
  recordAnalyticEvent(AnalyticEventName.schedulerMyVisitsCallLocation, {
    source: AnalyticSegmentSource.myVisits,
  });
  if (Platform.OS === 'ios') await dial(formattedPhoneToDial);
  else openCallModalNonIOS?.();
};
