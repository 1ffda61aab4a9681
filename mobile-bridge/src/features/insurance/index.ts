export { ComingLater as InsuranceStack } from '../../placeholders/ComingLater';
