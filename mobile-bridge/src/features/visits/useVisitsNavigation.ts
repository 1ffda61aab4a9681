/*
 * Types the navigation object, so that route names and params are checked.
 */
import { type NavigationProp, useNavigation } from '@react-navigation/native';
import type { VisitsRouteParams } from './routes';

export const useVisitsNavigation = () => useNavigation<NavigationProp<VisitsRouteParams>>();
