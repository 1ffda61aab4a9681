export { ComingLater as TelehealthPharmacyAddressConfirmation } from '../../ComingLater/ComingLater';
