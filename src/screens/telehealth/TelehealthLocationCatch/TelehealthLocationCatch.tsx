export { ComingLater as TelehealthLocationCatch } from '../../ComingLater/ComingLater';
