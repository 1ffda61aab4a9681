export { ComingLater as TelehealthProviderFilter } from '../../ComingLater/ComingLater';
