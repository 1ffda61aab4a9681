export { CareSummariesStackNavigator } from './CareSummariesStackNavigator';
