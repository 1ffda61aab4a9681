import { type FeatureOptions, Features } from '../contract';
import { sampleLocation, samplePage, samplePatient, sampleToken } from './samples';

export const getFeatureRouteName = (requestedFeature: Features | FeatureOptions) =>
  typeof requestedFeature === 'string' ? requestedFeature : requestedFeature.name;

const visit = { patient: samplePatient, location: sampleLocation, auth: { accessToken: sampleToken } };
const onAppointmentBooked = () => console.debug('Appointment booked');
const onSchedulerClosed = () => console.debug('Scheduler closed');
const onLocationDirections = () => console.debug('Location directions');

const sampleData: Partial<Record<string, FeatureOptions['data']>> = {
  [Features.Visits]: { appointmentsTimeFrame: 'upcoming' },
  [Features.VisitDetails]: { appointmentId: 1 },
  [Features.VisitsWebView]: { uri: samplePage },
  [Features.OrioleAppointments]: { ...visit, onAppointmentBooked, onSchedulerClosed, onLocationDirections },
  [Features.AuthenticatedOrioleSchedulerWebview]: { ...visit, onAppointmentBooked, onSchedulerClosed },
};

const isFeature = (name: string): name is Features => (Object.values(Features) as string[]).includes(name);

/** A feature request with sample data, for hosts that pass only a name. */
export const mapToFeature = (name: string): Features | FeatureOptions => {
  if (!isFeature(name) || name === Features.MessageTeam) return Features.FeatureList;
  const data = sampleData[name];
  return data ? { name, data } : name;
};

/** Parses the string from a host's native side: JSON with a name and data, or a bare name. */
export const parseFeatureString = (text: string): Features | FeatureOptions => {
  try {
    const { name, data } = JSON.parse(text);
    if (name !== undefined) return { name, data };
  } catch {
    // A bare name isn't JSON.
  }
  return mapToFeature(text);
};
