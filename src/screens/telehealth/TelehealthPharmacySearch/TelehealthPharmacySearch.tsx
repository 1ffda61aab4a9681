export { ComingLater as TelehealthPharmacySearch } from '../../ComingLater/ComingLater';
