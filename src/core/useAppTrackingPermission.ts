import { permissions, type TrackingStatus } from '@wren/device';
import { useEffect, useState } from 'react';

/** Whether the patient allows cross-app tracking. Only reads the permission, never requests it. */
export const useAppTrackingPermission = () => {
  const [trackingStatus, setTrackingStatus] = useState<TrackingStatus>();
  const [permissionError, setPermissionError] = useState<unknown>();

  useEffect(() => {
    permissions.tracking().then(setTrackingStatus, setPermissionError);
  }, []);

  return { trackingStatus, permissionError };
};
