export {
  UpcomingVisitsStackNavigator,
  VisitStackNavigator,
  VisitsStackNavigator,
  VisitsWebViewStackNavigator,
} from './stacks';
export { UpcomingVisits } from './upcoming/UpcomingVisits';
