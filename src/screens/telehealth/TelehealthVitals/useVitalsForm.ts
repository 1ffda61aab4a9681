import { AmwellModule, type AmwellVitals, pause } from '@wren/device';
import DateUtil from '#/core/dates/DateUtil';
import { useVendorRead } from '#/screens/telehealth/steps/useVendorRead';
import { initialValuesOf, type VitalsValues, vitalsUpdateOf } from './vitalsRules';

/** On a failure, resolves with what has loaded so far. A patient of unknown age counts as a minor. */
const readPatient = async () => {
  const known = { age: 0, vitals: {} as AmwellVitals };
  try {
    const { birthDate } = await AmwellModule.getConsumer();
    const age = birthDate ? DateUtil.getDifferenceInYears(birthDate) : Number.NaN;
    if (Number.isNaN(age)) return known;
    known.age = age;
    known.vitals = (await AmwellModule.getVitals()) ?? {};
    // Keeps the spinner from only flashing up.
    await pause(750);
  } catch {
    // The form can be filled in without them.
  }
  return known;
};

const submitVitalsForm = (values: VitalsValues) => AmwellModule.updateVitals(vitalsUpdateOf(values));

export const useVitalsForm = () => {
  const { data, loading } = useVendorRead(readPatient);
  return {
    consumerAge: data?.age ?? 0,
    initialValues: initialValuesOf(data?.vitals ?? {}),
    loading,
    submitVitalsForm,
  };
};
