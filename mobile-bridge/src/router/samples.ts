import type { UrgentCareLocation, UrgentCareSchedulingData } from '../contract';

/* Sample feature data for the developer harness. */

export const samplePage = 'https://example.com/';
export const sampleToken = '0123456789';

const address = {
  line1: '12 Ocotillo Road',
  line2: 'Suite 4',
  city: 'Chandler',
  state: 'AZ',
  postalCode: '85248',
};

export const samplePatient: UrgentCareSchedulingData['patient'] = {
  firstName: 'Ada',
  lastName: 'Marsh',
  dateOfBirth: '04/12/1986',
  email: 'ada.marsh@example.com',
  homePhone: '480-555-0134',
  genderIdentity: 'F',
  address,
};

export const sampleLocation: UrgentCareLocation = {
  id: 2403,
  facilityNameLong: 'Oriole Urgent Care – Brooklyn Heights',
  facilityNameShort: 'Brooklyn Heights',
  address: { line1: '209 Joralemon Street', city: 'Brooklyn', state: 'NY', postalCode: '11201' },
  coordinates: { lat: 40.6928, lng: -73.9903 },
  clinical: true,
  preRegistrationLive: true,
  urgentCareWalkIn: true,
  waitTimeSeconds: 3600,
  alertUrl: null,
  contactInfo: null,
  ehrLocationIds: null,
  hoursOfOperation: null,
  imageUrl: null,
  org: null,
  supportedServices: null,
};
