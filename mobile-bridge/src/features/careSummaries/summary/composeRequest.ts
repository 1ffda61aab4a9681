import { NavigationMap } from '../../../contract';
import { MessageType } from '../../../schema/enumerations';
import type { Encounter } from './encounter.serviceLayer';

/** The host navigation request for a new message to the encounter's provider. */
export const composeRequest = ({ provider, departmentId }: Encounter) => {
  const fullName =
    provider?.firstName && provider.lastName ? `${provider.firstName} ${provider.lastName}` : '';
  const params = {
    source: 'care_summary_details',
    providerName: provider?.displayName || fullName,
    providerImage: provider?.imageUrl ?? '',
    providerId: String(provider?.providerId ?? ''),
    messageType: MessageType.PATIENTCASE_CLINICALQUESTION,
    subject: 'Question about care summary',
    departmentId: String(departmentId ?? ''),
  };
  return new NavigationMap('composeMessage', new Map(Object.entries(params))).toJson();
};
