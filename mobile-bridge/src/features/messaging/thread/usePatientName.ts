import { useDemographics } from '../../../queries';

/** The sender name that marks the patient's own entries. */
export const usePatientName = () => {
  const patient = useDemographics().data?.patient?.demographics;
  return `${patient?.firstName ?? ''} ${patient?.lastName ?? ''}`;
};
