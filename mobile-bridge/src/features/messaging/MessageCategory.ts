import type { ServiceLayerRow } from './records/UnifiedMessage';

export enum MessageCategory {
  MessageProvider = 'messageProvider',
  TestResults = 'testResults',
  Scheduling = 'scheduling',
  Prescription = 'prescription',
  Billing = 'billing',
  Insurance = 'insurance',
  MedicalRecord = 'medicalRecord',
}

const categories: Record<string, MessageCategory | undefined> = {
  PATIENTCASE_BILLING: MessageCategory.Billing,
  PATIENTCASE_ADMINISTRATIVE: MessageCategory.MedicalRecord,
  PATIENTCASE_APPOINTMENT: MessageCategory.Scheduling,
  PATIENTCASE_CLINICALQUESTION: MessageCategory.MessageProvider,
  PATIENTCASE_REFILL: MessageCategory.Prescription,
  PATIENTCASE_LABS: MessageCategory.MessageProvider,
  PATIENTCASE_IMAGING: MessageCategory.MessageProvider,
};

/** For analytics, where a thread of any other type has the category "undefined". */
export const getMessageCategory = ({ rawMessage }: ServiceLayerRow) =>
  categories[rawMessage.messageType ?? ''] ?? 'undefined';
