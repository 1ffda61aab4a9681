import { useEffect } from 'react';
import type { AnalyticEventName } from '../../../core/analytics/productEvents';
import { recordTelehealthEvent } from '../../../core/telehealth/recordTelehealthEvent';

/** Sends a step's view event, once for each mount. */
export const useViewEvent = (name: AnalyticEventName) =>
  useEffect(() => {
    recordTelehealthEvent(name);
  }, [name]);
