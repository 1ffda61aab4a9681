import type { FindNativeModule } from './transport.types';

export const nativeModule: FindNativeModule = () => undefined;
