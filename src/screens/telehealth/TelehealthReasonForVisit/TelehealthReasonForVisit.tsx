export { ComingLater as TelehealthReasonForVisit } from '../../ComingLater/ComingLater';
