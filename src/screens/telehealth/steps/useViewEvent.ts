import { useEffect } from 'react';
import type { AnalyticEventName } from '#/core/analytics/productEvents';
import { recordTelehealthEvent } from '#/core/telehealth/recordTelehealthEvent';

/** Records a step's view event once per mount. */
export const useViewEvent = (name: AnalyticEventName) =>
  useEffect(() => {
    recordTelehealthEvent(name);
  }, [name]);
