import { StackActions, useNavigation } from '@react-navigation/native';
import {
  BridgeRootRoute,
  Features,
  type IAppContext,
  type UrgentCareSchedulingData,
  useApp,
  useFeatureData,
} from '../../contract';

/** Opens the signed-in scheduler at a slot, or at its own slot picker. */
export const useOpenScheduler = () => {
  const navigation = useNavigation();
  const bridgeParams = useApp();
  const data = useFeatureData<UrgentCareSchedulingData>();

  return (appointment: UrgentCareSchedulingData['appointment']) => {
    if (!data || !navigation.isFocused()) return;
    const requestedFeature = {
      name: Features.AuthenticatedOrioleSchedulerWebview,
      data: { ...data, appointment },
    };
    const params: IAppContext = { ...bridgeParams, requestedFeature };
    // Pushed, so that a package screen that embeds this component stays open beneath.
    navigation.dispatch(StackActions.push(BridgeRootRoute.BridgeRoot, params));
  };
};
