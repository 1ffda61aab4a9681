export { FeatureListStack } from './FeatureListStack';
export { NavigationMapStack } from './NavigationMapStack';
export { TemplateStackNavigator } from './TemplateStackNavigator';
