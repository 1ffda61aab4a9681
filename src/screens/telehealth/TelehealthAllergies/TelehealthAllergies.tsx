export { ComingLater as TelehealthAllergies } from '../../ComingLater/ComingLater';
