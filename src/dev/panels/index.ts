import { lazyChunk } from '@wren/mobile-ui';

/** Tests the variable itself, not `DEV_MODE`: only then does the bundler drop the import from a patient's build. */
const chunk = process.env.EXPO_PUBLIC_DEV_MODE === 'true' ? lazyChunk(() => import('./panels')) : undefined;

export const AuthDebugger = chunk?.block('AuthDebugger');
export const BiometricAuthDebugger = chunk?.block('BiometricAuthDebugger');
export const PushDebugger = chunk?.block('PushDebugger');
