export { ComingLater as TelehealthInsurancePolicy } from '../../ComingLater/ComingLater';
