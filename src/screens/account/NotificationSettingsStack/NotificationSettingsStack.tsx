export { ComingLater as NotificationSettingsStack } from '../../ComingLater/ComingLater';
