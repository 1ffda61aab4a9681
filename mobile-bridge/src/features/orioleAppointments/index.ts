export { OrioleAppointments } from './OrioleAppointments';
export { OrioleAppointmentsStackNavigator } from './OrioleAppointmentsStackNavigator';
