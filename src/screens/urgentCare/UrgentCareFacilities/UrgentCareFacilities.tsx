export { ComingLater as UrgentCareFacilities } from '../../ComingLater/ComingLater';
