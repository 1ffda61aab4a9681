export { RootNavigation } from './RootNavigation';
export { RootNavigationStack } from './RootNavigationStack';
