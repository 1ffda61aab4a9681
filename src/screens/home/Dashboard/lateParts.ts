export { PushPrompt } from './PushPrompt';
export { VisitsArea } from './VisitsArea';
