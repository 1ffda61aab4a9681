export { AuthDebugger } from './AuthDebugger';
export { BiometricAuthDebugger } from './BiometricAuthDebugger';
export { PushDebugger } from './PushDebugger';
