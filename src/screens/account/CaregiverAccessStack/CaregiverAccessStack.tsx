export { ComingLater as CaregiverAccessStack } from '../../ComingLater/ComingLater';
