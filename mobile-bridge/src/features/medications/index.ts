export { ComingLater as MedicationStackNavigator } from '../../placeholders/ComingLater';
