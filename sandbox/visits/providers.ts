export interface Provider {
  providerId: number;
  firstName: string;
  lastName: string;
  displayName: string;
  specialty: string | null;
  npi: string;
  /** Without one the app draws its own placeholder. */
  hasPicture: boolean;
}

/** The clinicians of the sample visits. */
export const providers: Provider[] = [
  {
    providerId: 11,
    firstName: 'Amara',
    lastName: 'Lindqvist',
    displayName: 'Amara Lindqvist, MD',
    specialty: 'Internal Medicine',
    npi: '1000000011',
    hasPicture: true,
  },
  {
    providerId: 12,
    firstName: 'Theodore',
    lastName: 'Okonkwo-Castellanos',
    displayName: 'Theodore Okonkwo-Castellanos, MD, PhD, FACC',
    specialty: 'Cardiology and Cardiac Electrophysiology',
    npi: '1000000012',
    hasPicture: true,
  },
  {
    providerId: 13,
    firstName: 'Priya',
    lastName: 'Raman',
    displayName: 'Priya Raman, DNP',
    specialty: 'Dermatology',
    npi: '1000000013',
    hasPicture: false,
  },
  {
    providerId: 14,
    firstName: 'Jonas',
    lastName: 'Whitfield',
    displayName: 'Jonas Whitfield, PA-C',
    specialty: 'Urgent Care',
    npi: '1000000014',
    hasPicture: true,
  },
];
