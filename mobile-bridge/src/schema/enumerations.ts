/* The enums of the service-layer endpoint's schema that the package exports. Each value equals its name. */
const enumeration = <Name extends string>(...names: Name[]) =>
  Object.freeze(Object.fromEntries(names.map(name => [name, name])) as { readonly [Value in Name]: Value });

/** The state of an appointment in the practice system. */
export const AppointmentStatus = enumeration(
  'CANCELLED',
  'CHARGE_ENTERED',
  'CHECKED_IN',
  'CHECKED_OUT',
  'FUTURE',
  'OPEN',
);
export type AppointmentStatus = keyof typeof AppointmentStatus;

/** The line of business of a department, or of a patient's attribution. */
export const Brand = enumeration('ORIOLE', 'KESTREL_HEALTH', 'WREN_MEDICAL');
export type Brand = keyof typeof Brand;

export const DocumentType = enumeration('CARE_SUMMARY', 'IMAGING_RESULT', 'LAB_RESULT', 'LETTER');
export type DocumentType = keyof typeof DocumentType;

export const MedicationType = enumeration('ACTIVE', 'DENIED', 'HISTORICAL');
export type MedicationType = keyof typeof MedicationType;

/** The kind of test result that a message is attached to. */
export const MessageDocumentType = enumeration('IMAGING_RESULT', 'LAB_RESULT');
export type MessageDocumentType = keyof typeof MessageDocumentType;

export const MessageType = enumeration(
  'PATIENTCASE_ADMINISTRATIVE',
  'PATIENTCASE_APPOINTMENT',
  'PATIENTCASE_BILLING',
  'PATIENTCASE_CLINICALQUESTION',
  'PATIENTCASE_REFILL',
);
export type MessageType = keyof typeof MessageType;

export const OnlineCheckInStatus = enumeration('COMPLETED', 'NOT_STARTED', 'STARTED', 'UNKNOWN');
export type OnlineCheckInStatus = keyof typeof OnlineCheckInStatus;

/** Where a visit takes place. */
export const VisitType = enumeration('HOME', 'OFFICE', 'UNKNOWN', 'VIRTUAL');
export type VisitType = keyof typeof VisitType;
