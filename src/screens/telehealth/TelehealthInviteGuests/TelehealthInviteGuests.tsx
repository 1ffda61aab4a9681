export { ComingLater as TelehealthInviteGuests } from '../../ComingLater/ComingLater';
