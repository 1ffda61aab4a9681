import { AmwellModule } from '@wren/device';
import type { InsuranceChoices } from './insuranceRules';

export const readInsuranceChoices = async () => {
  const choices: InsuranceChoices = { healthPlans: await AmwellModule.getHealthPlans(), relationships: [] };
  try {
    // The first is "Self", for which the form has a question of its own.
    choices.relationships = (await AmwellModule.getSubscriberRelationships()).slice(1);
    choices.subscription = await AmwellModule.getInsuranceSubscription();
  } catch {
    // The plans are enough for a primary subscriber to fill the form in.
  }
  return choices;
};
