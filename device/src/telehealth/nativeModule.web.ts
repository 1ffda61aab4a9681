/*
 * Finds no native module, which leaves calls to the simulator.
 */
import type { FindNativeModule, FindRawModule } from './transport.types';

export const rawModule: FindRawModule = () => undefined;

export const nativeModule: FindNativeModule = () => undefined;
