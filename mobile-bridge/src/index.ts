export { addResourcesToi18n } from './translation';
