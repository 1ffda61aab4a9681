export { ComingLater as TelehealthMedicalConditions } from '../../ComingLater/ComingLater';
