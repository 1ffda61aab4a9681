import {
  getCrashlytics,
  log,
  recordError,
  setAttribute,
  setCrashlyticsCollectionEnabled,
  setUserId,
} from '@react-native-firebase/crashlytics';
import type { CrashLog } from './analytics.types';
import { errorCodeOf } from './errorCodeOf';
import { quietly } from './quietly';

export const crashLog: CrashLog = {
  enable: () => quietly(() => setCrashlyticsCollectionEnabled(getCrashlytics(), true)),
  log: line => void quietly(() => log(getCrashlytics(), line)),
  recordError: error => void quietly(() => recordError(getCrashlytics(), error as Error, errorCodeOf(error))),
  setUserId: id => quietly(() => setUserId(getCrashlytics(), id)),
  setAttribute: (name, value) => quietly(() => setAttribute(getCrashlytics(), name, value)),
};
