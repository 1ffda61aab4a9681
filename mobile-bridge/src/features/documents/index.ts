export { DocumentsStackNavigator } from '../../placeholders/DocumentsStackNavigator';
