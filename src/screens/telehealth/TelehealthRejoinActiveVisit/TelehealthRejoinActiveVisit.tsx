export { ComingLater as TelehealthRejoinActiveVisit } from '../../ComingLater/ComingLater';
