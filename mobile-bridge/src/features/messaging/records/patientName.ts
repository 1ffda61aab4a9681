interface Named {
  firstName?: string | null;
  lastName?: string | null;
}

/** The sender's name by which a thread recognises the patient's own entries. */
export const patientNameOf = (patient?: Named | null) =>
  `${patient?.firstName ?? ''} ${patient?.lastName ?? ''}`;
