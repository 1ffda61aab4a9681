import { AmwellModule } from '@wren/device';
import { useVendorRead } from './steps/useVendorRead';

/** The accepted health plans as one line; empty until loaded. */
export const useHealthPlanNames = () =>
  useVendorRead(AmwellModule.getHealthPlans)
    .data?.map(({ name }) => name)
    .join(', ') ?? '';
