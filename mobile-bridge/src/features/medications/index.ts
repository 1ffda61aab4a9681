// The two stacks share most of their code. As two chunks they would put it into the common chunk.
export { PharmacyStackNavigator } from '../pharmacy/PharmacyStackNavigator';
export { MedicationStackNavigator } from './MedicationStackNavigator';
