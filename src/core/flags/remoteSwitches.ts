import { productAnalytics, withinTime } from '@wren/device';
import { whenReady } from '#/core/analytics/countly';

export enum FeatureStatus {
  Enabled = 'true',
  Disabled = 'false',
  Legacy = 'legacy',
}

export enum RemoteConfigKeys {
  TEST_RESULTS = 'test_results_enabled',
  IMMUNIZATION = 'immunization_enabled',
  DOCUMENTS = 'documents_enabled',
  CARE_SUMMARIES = 'care_summaries_enabled',
  PROFILE_INFO = 'personal_info_enabled',
  MEDICATION = 'medications_enabled',
  VIRTUAL_JOIN = 'virtual_join_enabled',
  INSURANCE = 'insurance_enabled',
  BILLING = 'billing_enabled',
  BILLING_REMINDER = 'billing_reminder_enabled',
  OUTAGE_BANNER = 'kestrel_outage_banner_enabled',
  ORIOLE_APPOINTMENTS = 'oriole_appointments_enabled',
  SIGN_UP_SLAYER = 'signup_slayer_enabled',
  ORIOLE_PUBLIC_SCHEDULER = 'oriole_public_scheduler_enabled',
  MESSAGING = 'messaging_enabled',
  REQUEST_PROVIDER_NOTES = 'request_provider_note_enabled',
  TEST_RESULT_MESSAGING = 'messaging_test_results_enabled',
}

export class CountlyRemoteConfigService {
  /** Resolves on success and on failure. */
  async fetchAndUpdateConfigForOnlyKey(key: string) {
    await whenReady();
    await productAnalytics.fetchSwitch(key);
  }

  /** The last value fetched for the key, if any. */
  async getValueForKey(key: string) {
    return productAnalytics.switchValue(key);
  }
}

export const remoteConfigService = new CountlyRemoteConfigService();

export const mapStringToFeatureFlagStatus = (value: unknown, fallback: FeatureStatus) => {
  const text = String(value).toLowerCase();
  return Object.values(FeatureStatus).find(status => status === text) ?? fallback;
};

const FETCH_TIMEOUT = 3_000;
const BACKOFF = 60_000;

let skipUntil = 0;

const lastRead = new Map<RemoteConfigKeys, FeatureStatus>();

/** What the flag was when the app last read it, if it has since it started. */
export const lastFeatureStatus = (key: RemoteConfigKeys) => lastRead.get(key);

const inFlight = new Map<string, Promise<void>>();

/** Concurrent callers for the same flag share one request. */
const receive = (key: string) => {
  const pending =
    inFlight.get(key) ??
    remoteConfigService.fetchAndUpdateConfigForOnlyKey(key).finally(() => inFlight.delete(key));
  inFlight.set(key, pending);
  return pending;
};

const isReceivedInTime = async (key: string) => {
  try {
    await withinTime(
      FETCH_TIMEOUT,
      receive(key).catch(() => {}),
    );
    return true;
  } catch {
    // A request that hangs must not be shared with every later caller.
    inFlight.delete(key);
    return false;
  }
};

/**
 * Fetches the flag's current value. On a timeout it falls back to the last value received, which a phone
 * keeps between launches, and doesn't wait for the service again for a minute.
 */
export const getRemoteConfigFeatureFlags = async (key: RemoteConfigKeys, fallback: FeatureStatus) => {
  if (Date.now() >= skipUntil && !(await isReceivedInTime(key))) skipUntil = Date.now() + BACKOFF;
  const status = mapStringToFeatureFlagStatus(await remoteConfigService.getValueForKey(key), fallback);
  lastRead.set(key, status);
  return status;
};
