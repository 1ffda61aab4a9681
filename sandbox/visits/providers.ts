import { portraitAddress } from './pictures';

export interface Provider {
  providerId: number;
  firstName: string;
  lastName: string;
  displayName: string;
  specialty: string | null;
  npi: string;
  gender: 'FEMALE' | 'MALE';
  /** Values of the host schema's `Language`. */
  languages: string[];
  /** Without one the app renders its own placeholder. */
  hasPicture: boolean;
}

/** The clinicians of the sample visits and calendars. */
export const providers: Provider[] = [
  {
    providerId: 11,
    firstName: 'Amara',
    lastName: 'Lindqvist',
    displayName: 'Amara Lindqvist, MD',
    specialty: 'Internal Medicine',
    npi: '1000000011',
    gender: 'FEMALE',
    languages: ['ENGLISH', 'SWEDISH'],
    hasPicture: true,
  },
  {
    providerId: 12,
    firstName: 'Theodore',
    lastName: 'Okonkwo-Castellanos',
    displayName: 'Theodore Okonkwo-Castellanos, MD, PhD, FACC',
    specialty: 'Cardiology and Cardiac Electrophysiology',
    npi: '1000000012',
    gender: 'MALE',
    languages: ['ENGLISH', 'SPANISH'],
    hasPicture: true,
  },
  {
    providerId: 13,
    firstName: 'Priya',
    lastName: 'Raman',
    displayName: 'Priya Raman, DNP',
    specialty: 'Dermatology',
    npi: '1000000013',
    gender: 'FEMALE',
    languages: ['ENGLISH', 'HINDI', 'TAMIL'],
    hasPicture: false,
  },
  {
    providerId: 14,
    firstName: 'Jonas',
    lastName: 'Whitfield',
    displayName: 'Jonas Whitfield, PA-C',
    specialty: 'Urgent Care',
    npi: '1000000014',
    gender: 'MALE',
    languages: ['ENGLISH'],
    hasPicture: true,
  },
  {
    providerId: 15,
    firstName: 'Helen',
    lastName: 'Marchetti',
    displayName: 'Helen Marchetti, MD',
    specialty: 'Family Medicine',
    npi: '1000000015',
    gender: 'FEMALE',
    languages: ['ENGLISH', 'ITALIAN'],
    hasPicture: true,
  },
  {
    providerId: 16,
    firstName: 'Mateo',
    lastName: 'Villanueva',
    displayName: 'Mateo Villanueva, DO',
    specialty: 'Family Medicine',
    npi: '1000000016',
    gender: 'MALE',
    languages: ['ENGLISH', 'SPANISH', 'PORTUGUESE'],
    hasPicture: true,
  },
  {
    providerId: 17,
    firstName: 'Soo-jin',
    lastName: 'Baek',
    displayName: 'Soo-jin Baek, FNP-C',
    specialty: 'Family Medicine',
    npi: '1000000017',
    gender: 'FEMALE',
    languages: ['ENGLISH', 'KOREAN'],
    hasPicture: false,
  },
  {
    providerId: 18,
    firstName: 'Samir',
    lastName: 'Haddad',
    displayName: 'Samir Haddad, MD',
    specialty: 'Internal Medicine',
    npi: '1000000018',
    gender: 'MALE',
    languages: ['ENGLISH', 'ARABIC', 'FRENCH'],
    hasPicture: true,
  },
  {
    providerId: 19,
    firstName: 'Lucia',
    lastName: 'Ferreira',
    displayName: 'Lucia Ferreira, MD',
    specialty: 'Internal Medicine',
    npi: '1000000019',
    gender: 'FEMALE',
    languages: ['ENGLISH', 'SPANISH', 'ASL'],
    hasPicture: true,
  },
  {
    providerId: 20,
    firstName: 'Wei',
    lastName: 'Zhang',
    displayName: 'Wei Zhang, MD',
    specialty: 'Family Medicine',
    npi: '1000000020',
    gender: 'MALE',
    languages: ['ENGLISH', 'CHINESE', 'CANTONESE'],
    hasPicture: true,
  },
];

export const providerWithId = (id?: number | null) =>
  providers.find(({ providerId }) => providerId === id) ?? null;

export const pictureOf = ({ lastName, hasPicture }: Provider, address: string) =>
  hasPicture ? portraitAddress(lastName, address) : null;
