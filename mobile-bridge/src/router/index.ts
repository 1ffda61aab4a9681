export { RootNavigation } from '../standAlone/RootNavigation';
export { RootNavigationStack } from './RootNavigationStack';
