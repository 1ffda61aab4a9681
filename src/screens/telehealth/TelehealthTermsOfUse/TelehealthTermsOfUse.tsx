export { ComingLater as TelehealthTermsOfUse } from '../../ComingLater/ComingLater';
