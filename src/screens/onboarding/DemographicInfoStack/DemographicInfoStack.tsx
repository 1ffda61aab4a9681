export { ComingLater as DemographicInfoStack } from '../../ComingLater/ComingLater';
