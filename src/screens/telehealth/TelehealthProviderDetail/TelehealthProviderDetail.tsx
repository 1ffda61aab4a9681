export { ComingLater as TelehealthProviderDetail } from '../../ComingLater/ComingLater';
