export { ComingLater as TestResultsStack } from '../../placeholders/ComingLater';
