export { ComingLater as TelehealthVisitCost } from '../../ComingLater/ComingLater';
