import { requireOptionalNativeModule } from 'expo';
import type { FindNativeModule, Transport } from './transport.types';

type NativeModule = Pick<Transport, 'addListener'> & Record<string, (...args: unknown[]) => unknown>;

export const nativeModule: FindNativeModule = name => {
  const module = requireOptionalNativeModule<NativeModule>(name);
  if (!module) return undefined;
  return {
    call: async (operation, args) => module[operation](...args),
    addListener: (channel, listener) => module.addListener(channel, listener),
  };
};
