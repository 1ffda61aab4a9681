import { AmwellModule } from '@wren/device';
import type { InsuranceChoices } from './insuranceRules';

export const readInsuranceChoices = async (): Promise<InsuranceChoices> => {
  const healthPlans = await AmwellModule.getHealthPlans();
  // Without them a patient who isn't the subscriber couldn't complete the form, and would pay for the visit.
  // The first is "Self", for which the form has a question of its own.
  const relationships = (await AmwellModule.getSubscriberRelationships()).slice(1);
  // The patient can enter the stored plan again.
  const subscription = await AmwellModule.getInsuranceSubscription().catch(() => null);
  return { healthPlans, relationships, subscription };
};
