export { ComingLater as TelehealthInsurance } from '../../ComingLater/ComingLater';
