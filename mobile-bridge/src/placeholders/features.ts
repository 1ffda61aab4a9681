/*
 * The features whose screens aren't built yet: each opens one plain screen. Whoever builds a feature takes its
 * line out of here and gives its stack to the route table.
 */
export {
  ComingLater as BillsAndPaymentStack,
  ComingLater as CareSummariesStackNavigator,
  ComingLater as ImmunizationStack,
  ComingLater as InsuranceStack,
  ComingLater as MedicationStackNavigator,
  ComingLater as MessageTeamStack,
  ComingLater as MessagingStack,
  ComingLater as PharmacyStackNavigator,
  ComingLater as ProfileStackNavigator,
  ComingLater as TestResultsStack,
} from './ComingLater';
export { DocumentsStackNavigator } from './DocumentsStackNavigator';
