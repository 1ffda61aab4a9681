export { ComingLater as ProfileStackNavigator } from '../../placeholders/ComingLater';
