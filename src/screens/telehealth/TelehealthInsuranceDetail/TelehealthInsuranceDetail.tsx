export { ComingLater as TelehealthInsuranceDetail } from '../../ComingLater/ComingLater';
