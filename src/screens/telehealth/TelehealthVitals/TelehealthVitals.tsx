export { ComingLater as TelehealthVitals } from '../../ComingLater/ComingLater';
