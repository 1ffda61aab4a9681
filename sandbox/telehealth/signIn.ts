/*
 * Exchanges a short-lived token for a telehealth session and later checks that session. Both are
 * tickets that name the patient. A session also records how many times the patient's sign-in had
 * lapsed when it was issued, so raising that count expires all earlier sessions without keeping a
 * list of them.
 */
import { issue, read } from '../identity/tickets';
import { type Patient, patientWithId } from '../patients/data';
import { perWorld, type World } from '../world';
import { refuse, type SimulatorSession } from './contract';
import { cursorOf } from './events';

/**
 * Five minutes, as the token only has to last until `loginWithToken` swaps it for a session.
 */
const TOKEN_SECONDS = 300;
const SESSION_SECONDS = 7 * 24 * 3600;

/** A session is valid until the next time the patient's sign-in expires. */
const lapsesOf = perWorld<{ count: number }, Patient>(() => ({ count: 0 }));

export const lapse = (patient: Patient) => {
  lapsesOf(patient).count += 1;
};

export const tokenFor = (world: World, patient: Patient) =>
  issue(world, 'telehealthToken', { sub: patient.id }, TOKEN_SECONDS);

/**
 * Signing in leaves the count alone, so several sessions of one patient can be valid side by side.
 */
export const loginWithToken = async (world: World, token: string): Promise<SimulatorSession> => {
  const claims = await read(world, 'telehealthToken', token);
  const patient =
    patientWithId(world, claims?.sub ?? '') ?? refuse('INVALID_TOKEN', 'The sign-in was refused.');
  const session = { sub: patient.id, lapses: lapsesOf(patient).count };
  return {
    token: await issue(world, 'telehealthSession', session, SESSION_SECONDS),
    cursor: cursorOf(patient),
  };
};

export const sessionOf = async (world: World, authorization = '') => {
  const claims = await read<{ lapses: number }>(
    world,
    'telehealthSession',
    authorization.replace(/^Bearer /, ''),
  );
  const patient = patientWithId(world, claims?.sub ?? '');
  // An unknown session gives no object at all, while a lapsed one still names its patient. The
  // caller can thus answer the two differently. For example, a session issued at count 0 has
  // lapsed once `lapse` has made the count 1.
  return patient && claims && { patient, hasLapsed: claims.lapses !== lapsesOf(patient).count };
};
