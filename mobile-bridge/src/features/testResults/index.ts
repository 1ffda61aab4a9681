export { TestResultsStack } from './TestResultsStack';
