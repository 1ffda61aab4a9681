export { ComingLater as TelehealthIntro } from '../../ComingLater/ComingLater';
