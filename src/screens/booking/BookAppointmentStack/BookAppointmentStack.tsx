export { ComingLater as BookAppointmentStack } from '../../ComingLater/ComingLater';
