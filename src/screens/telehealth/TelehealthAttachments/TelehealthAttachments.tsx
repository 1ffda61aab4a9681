export { ComingLater as TelehealthAttachments } from '../../ComingLater/ComingLater';
