import { AmwellModule } from '@wren/device';
import { isAndroid } from '#/core/platform';
import { useVendorRead } from '#/screens/telehealth/steps/useVendorRead';
import { type InsuranceChoices, prefill } from './insuranceRules';

const NO_CHOICES: InsuranceChoices = { healthPlans: [], relationships: [] };

const readChoices = async () => {
  const choices = { ...NO_CHOICES, healthPlans: await AmwellModule.getHealthPlans() };
  try {
    // The first is "Self", for which the form has a question of its own.
    choices.relationships = (await AmwellModule.getSubscriberRelationships()).slice(1);
    choices.subscription = await AmwellModule.getInsuranceSubscription();
  } catch {
    // The plans are enough for a primary subscriber to fill the form in.
  }
  return choices;
};

/** Loads the insurance form's options and initial values. */
export const useInsuranceForm = () => {
  const { data: choices = NO_CHOICES, loading, error, refetch } = useVendorRead(readChoices);

  return {
    ...choices,
    loading,
    /** Set when the plans failed to load. */
    retry: error ? refetch : undefined,
    initialValues: prefill(choices, { preselects: isAndroid }),
    submitInsuranceForm: AmwellModule.updateInsuranceSubscription,
  };
};
