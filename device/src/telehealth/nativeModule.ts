/*
 * Looks up a native module by name and wraps it as a `Transport`, so that callers use the same two
 * methods for either kind of module. Failed calls pass through `errorForPatient`, and a missing
 * module gives `undefined`, on which `connection.ts` chooses the simulator.
 */
import { requireOptionalNativeModule } from 'expo';
import { NativeEventEmitter, NativeModules } from 'react-native';
import { errorForPatient } from './errorForPatient';
import type { FindNativeModule, FindRawModule, Transport } from './transport.types';

type NativeModule = Pick<Transport, 'addListener'> & Record<string, (...args: unknown[]) => unknown>;

/** A classic React Native module, or one written with Expo's module API. */
export const rawModule: FindRawModule = name =>
  NativeModules[name] ?? requireOptionalNativeModule(name) ?? undefined;

export const nativeModule: FindNativeModule = name => {
  const module = rawModule(name) as NativeModule | undefined;
  if (!module) return undefined;
  // Only Expo's kind emits its own events.
  const emitter = NativeModules[name] ? new NativeEventEmitter(NativeModules[name]) : module;
  return {
    call: async (operation, args) => {
      try {
        // Without `await` a rejected promise would leave the `try` uncaught. An operation that the
        // module lacks also ends in the `catch`, as a TypeError.
        return await module[operation](...args);
      } catch (error) {
        throw errorForPatient(error);
      }
    },
    addListener: (channel, listener) => emitter.addListener(channel, listener as (payload: unknown) => void),
  };
};
