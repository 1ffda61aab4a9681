export { AuthenticatedOrioleSchedulerWebviewStackNavigator } from './AuthenticatedOrioleSchedulerWebviewStackNavigator';
export { AuthSchedulerStack } from './AuthSchedulerStack';
