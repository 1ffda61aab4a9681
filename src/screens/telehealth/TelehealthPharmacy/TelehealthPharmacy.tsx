export { ComingLater as TelehealthPharmacy } from '../../ComingLater/ComingLater';
