// The two stacks share most of their code. As two chunks they would put it into the common chunk.
export { default as PharmacyStackNavigator } from '../pharmacy/PharmacyStackNavigator';
export { MedicationStackNavigator } from './MedicationStackNavigator';
