import { useEffect, useEffectEvent } from 'react';
import { useReportFailure } from '#/core/telehealth/useReportFailure';

/** For a read whose step shows no error of its own. */
export const useTellFailure = (error: unknown, message: string) => {
  const reportFailure = useReportFailure();
  const tell = useEffectEvent(() => reportFailure(error, message));
  useEffect(() => {
    if (error) tell();
  }, [error]);
};
