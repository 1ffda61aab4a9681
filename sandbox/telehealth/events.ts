import { EventEmitter, once } from 'node:events';
import type { Patient } from '../patients/data';
import { perWorld } from '../world';
import type { AmwellEvent, SimulatorEvent } from './contract';

const LONGEST_POLL = 20_000;

const logOf = perWorld<{ events: SimulatorEvent[]; emitter: EventEmitter }, Patient>(() => ({
  events: [],
  emitter: new EventEmitter().setMaxListeners(0),
}));

export const visitEvent = (payload: AmwellEvent): SimulatorEvent => ({ channel: 'AmwellEvent', payload });

/** Emits an event in every app in which the patient is signed in. */
export const raise = (patient: Patient, event: SimulatorEvent) => {
  logOf(patient).events.push(event);
  logOf(patient).emitter.emit('raised');
};

export const cursorOf = (patient: Patient) => logOf(patient).events.length;

/** A long poll: resolves with the events since `cursor` as soon as there are any, and with the next cursor. */
export const eventsSince = async (patient: Patient, cursor: number) => {
  const { events, emitter } = logOf(patient);
  // An app that outlived a restart of the sandbox is ahead of the log.
  const from = Math.min(cursor, events.length);
  if (from === events.length)
    await once(emitter, 'raised', { signal: AbortSignal.timeout(LONGEST_POLL) }).catch(() => {});
  return { result: events.length, events: events.slice(from) };
};
