import type { AthenaEventName, AthenaVisitEndReason } from './enumerations';
import { nativeModule } from './nativeModule';
import type { Subscription } from './transport.types';

export interface AthenaEvent {
  eventName: AthenaEventName;
  endReason?: AthenaVisitEndReason | '';
}

/** Events of athenahealth video visits. Emits nothing in a build without the native module. */
export const AthenaModule = {
  addListener: (channel: 'AthenaEvent', listener: (event: AthenaEvent) => void): Subscription =>
    nativeModule('AthenaModule')?.addListener(channel, listener) ?? { remove() {} },
};
