export { ComingLater as ProviderFilter } from '../../ComingLater/ComingLater';
