import { AmwellModule } from '@wren/device';
import { useVendorRead } from './steps/useVendorRead';

/** The accepted health plans as one line; empty until they are known. */
export const useHealthPlanNames = () =>
  useVendorRead(AmwellModule.getHealthPlans)
    .data?.map(({ name }) => name)
    .join(', ') ?? '';
