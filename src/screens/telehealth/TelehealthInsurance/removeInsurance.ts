import { AmwellModule, crashLog } from '@wren/device';

/** Makes the visit self-pay. `caller` names the step in crash reports. */
export const removeInsurance = async (caller: string) => {
  crashLog.log(`${caller}_deleteInsuranceSubscription()`);
  await AmwellModule.deleteInsuranceSubscription();
  void crashLog.setAttribute('telehealth_insurance_provider', 'none');
};
