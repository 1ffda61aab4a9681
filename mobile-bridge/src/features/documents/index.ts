export { DocumentsStackNavigator } from './DocumentsStackNavigator';
