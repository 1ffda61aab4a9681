export { BiometricSetupPrompt } from './BiometricSetupPrompt';
export { PushPrompt } from './PushPrompt';
export { VisitsArea } from './VisitsArea';
