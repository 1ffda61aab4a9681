export { ComingLater as TelehealthProviders } from '../../ComingLater/ComingLater';
