import { type NavigationProp, type NavigatorScreenParams, useNavigation } from '@react-navigation/native';
import { Features } from '../../contract';
import type { PharmacyRouteParams } from './routes';

/** Opens the pharmacy stack on one of its screens, on top of the current feature. */
export const useOpenPharmacy = (screen: keyof PharmacyRouteParams) => {
  const navigation =
    useNavigation<NavigationProp<{ pharmacy: NavigatorScreenParams<PharmacyRouteParams> }>>();
  return () => navigation.navigate(Features.Pharmacy, { screen });
};
