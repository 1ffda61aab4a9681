export { ImmunizationStack } from './ImmunizationStack';
