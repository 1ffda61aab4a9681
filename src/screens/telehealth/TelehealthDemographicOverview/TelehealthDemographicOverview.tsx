export { ComingLater as TelehealthDemographicOverview } from '../../ComingLater/ComingLater';
