export { ComingLater as AccountSettings } from '../../ComingLater/ComingLater';
