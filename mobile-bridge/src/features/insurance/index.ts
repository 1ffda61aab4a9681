export { InsuranceStack } from './InsuranceStack';
