export { ComingLater as CareSummariesStackNavigator } from '../../placeholders/ComingLater';
