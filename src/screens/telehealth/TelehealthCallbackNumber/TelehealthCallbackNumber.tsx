export { ComingLater as TelehealthCallbackNumber } from '../../ComingLater/ComingLater';
