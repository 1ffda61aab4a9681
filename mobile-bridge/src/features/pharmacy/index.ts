export { ComingLater as PharmacyStackNavigator } from '../../placeholders/ComingLater';
