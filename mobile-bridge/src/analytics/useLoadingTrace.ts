import { useEffect } from 'react';
import { useAppActions } from '../contract';

/** Keeps one of the host's performance traces open while `loading` is true. */
export const useLoadingTrace = (name: string, loading: boolean) => {
  const { startManualTracking, stopManualTracking } = useAppActions();
  useEffect(() => {
    if (!loading) return;
    startManualTracking(name);
    return () => stopManualTracking(name);
  }, [name, loading, startManualTracking, stopManualTracking]);
};
