import type { SimulatorResponse } from '../../device/src/telehealth/transport.types';
import type { Patient } from '../patients/data';
import type { World } from '../world';
import type { Account } from './account';

// The app's module and this simulator share their types, so that neither can change alone.
export type * from '../../device/src/telehealth/AmwellMessagingModule.types';
export type * from '../../device/src/telehealth/AmwellModule.types';
export type * from '../../device/src/telehealth/enumerations';
export type * from '../../device/src/telehealth/records.types';
export type * from '../../device/src/telehealth/transport.types';

/** One call of a signed-in patient. */
export interface Call {
  world: World;
  patient: Patient;
  account: Account;
  /** The world's base URL. */
  address: string;
  /** Extra response fields, sent along with the result. */
  response: Pick<SimulatorResponse, 'events' | 'page'>;
}

/** The simulator's side of the module's operations. */
export type Handlers<Operations> = {
  [Name in keyof Operations]: Operations[Name] extends (...args: infer Args) => Promise<infer Result>
    ? (call: Call, ...args: Args) => Result | Promise<Result>
    : never;
};

/** Makes the module's call reject. */
export class Refusal extends Error {
  constructor(
    readonly code: string,
    message: string,
  ) {
    super(message);
  }
}

export const refuse = (code: string, message: string): never => {
  throw new Refusal(code, message);
};
