import { AmwellModule } from '@wren/device';
import type { InsuranceChoices } from './insuranceRules';

export const readInsuranceChoices = async (): Promise<InsuranceChoices> => {
  const healthPlans = await AmwellModule.getHealthPlans();
  // Only a patient who isn't the subscriber needs them.
  const relationships = await AmwellModule.getSubscriberRelationships().catch(() => []);
  // The patient can enter the stored plan again.
  const subscription = await AmwellModule.getInsuranceSubscription().catch(() => null);
  // The first is "Self", for which the form has a question of its own.
  return { healthPlans, relationships: relationships.slice(1), subscription };
};
