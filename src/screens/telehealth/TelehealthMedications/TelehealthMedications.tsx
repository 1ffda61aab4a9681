export { ComingLater as TelehealthMedications } from '../../ComingLater/ComingLater';
