import { useDemographics } from '../../../queries';
import { patientNameOf } from '../records/patientName';

export const usePatientName = () => patientNameOf(useDemographics().data?.patient?.demographics);
