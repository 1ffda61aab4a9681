export * from './contract';
export { addResourcesToi18n } from './translation';
