import { permissions, type TrackingStatus } from '@wren/device';
import { useEffect, useState } from 'react';

/** Whether the patient lets the app track them across other apps. Only reads it: nothing here needs to ask. */
export const useAppTrackingPermission = () => {
  const [trackingStatus, setTrackingStatus] = useState<TrackingStatus>();
  const [permissionError, setPermissionError] = useState<unknown>();

  useEffect(() => {
    permissions.tracking().then(setTrackingStatus, setPermissionError);
  }, []);

  return { trackingStatus, permissionError };
};
