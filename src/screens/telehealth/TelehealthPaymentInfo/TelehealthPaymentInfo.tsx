export { ComingLater as TelehealthPaymentInfo } from '../../ComingLater/ComingLater';
