import { createStackNavigator } from '@react-navigation/stack';
import { DefaultStackNavigator } from '../../chrome';
import { WebViewScreen } from './WebViewScreen';
