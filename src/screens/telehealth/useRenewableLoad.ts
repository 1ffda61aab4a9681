import { useIsFocused, useNavigation } from '@react-navigation/native';
import { crashLog, errorCodeOf, resumeSigningIn } from '@wren/device';
import { useOnReturn } from '@wren/mobile-ui';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useSelector } from 'react-redux';
import { selectors } from '#/core/store/telehealth';
import { useReportFailure } from '#/core/telehealth/useReportFailure';

const RENEWAL_TIME = 2500;

/** The sign-in is about to be renewed, or the practice doesn't offer its first available provider. */
const SILENT_CODES: unknown[] = ['UNAUTHORIZED', 'getFirstAvailableConfiguration'];

/**
 * Runs `load` `delay` milliseconds after mount and whenever it changes, on each return to the foreground, and again
 * once an expired vendor session has had time to renew. `load` must not set state once `isLatest` is false.
 */
export const useRenewableLoad = (
  load: (isLatest: () => boolean) => Promise<void>,
  failureMessage: string,
  delay = 0,
) => {
  const reportFailure = useReportFailure();
  const navigation = useNavigation();
  const isFocused = useIsFocused();
  const isExpired = useSelector(selectors.isAuthExpiredSelector);
  const isSignedIn = useSelector(selectors.isAmwellAuthenticatedSelector);
  const [loading, setLoading] = useState(true);
  const latestTimer = useRef<ReturnType<typeof setTimeout>>(undefined);

  const run = async (isLatest: () => boolean) => {
    try {
      await load(isLatest);
    } catch (error) {
      // The list also loads while a later step covers it.
      const isSilent = !navigation.isFocused() || SILENT_CODES.includes(errorCodeOf(error));
      if (isLatest() && !isSilent) reportFailure(error, failureMessage);
      else crashLog.recordError(error);
    }
  };

  const schedule = (milliseconds: number) => {
    clearTimeout(latestTimer.current);
    setLoading(true);
    const isLatest = () => latestTimer.current === timer;
    const timer = setTimeout(async () => {
      await run(isLatest);
      if (isLatest()) setLoading(false);
    }, milliseconds);
    latestTimer.current = timer;
  };
  const scheduleFromEffect = useEffectEvent(schedule);

  // biome-ignore lint/correctness/useExhaustiveDependencies: a new `load` and a new sign-in each trigger a run
  useEffect(() => {
    scheduleFromEffect(delay);
    return () => {
      clearTimeout(latestTimer.current);
      latestTimer.current = undefined;
    };
  }, [load, delay, isSignedIn]);

  useEffect(() => {
    if (isFocused && isExpired) scheduleFromEffect(RENEWAL_TIME);
  }, [isFocused, isExpired]);

  // What shows stays meanwhile, and if it fails.
  useOnReturn(() => {
    if (loading || !isFocused) return;
    const timer = latestTimer.current;
    void run(() => latestTimer.current === timer);
  });

  const reload = () => {
    resumeSigningIn();
    schedule(0);
  };

  return { loading, reload };
};
