import { StackActions, useNavigation } from '@react-navigation/native';
import { extractAddress } from '#/core/places/extractAddress';
import type { PlaceDetails } from '#/core/places/mapService';
import { jump, useRouteParams } from '#/core/routing';
import { actions } from '#/core/store/address';
import { useThunkDispatch } from '#/core/store/useThunkDispatch';
import { useSendStateToVendor } from '#/core/telehealth/useSendStateToVendor';
import { sendInVisitsTurn } from '#/core/telehealth/visit';
import { useFailureToast } from '#/core/toasts/useFailureToast';

/** The next screen for each caller once a place is set. For any other caller it goes back. */
const goOn: Record<string, () => void> = {
  Dashboard: () => jump('BottomTabs'),
  Dashboard_ScheduleVisit: () => jump('DecisionFlow'),
  Dashboard_FindOriole: () => jump('UrgentCareFacilities'),
  TelehealthLocationCatch: () => {
    // Closes the steps beneath: their provider may not be licensed in the new place's state.
    jump('Dashboard');
    jump('TelehealthIntro');
  },
};

export const VIRTUAL_CARE = ['Dashboard_GetVirtualUrgentCare', 'TelehealthLocationCatch'];

/** Saves a place as the care-search address and navigates on, while the vendor is told its state. */
export const useApplyPlace = () => {
  const navigation = useNavigation();
  const { navigationFrom = '' } = useRouteParams<'SetAddress'>();
  const dispatch = useThunkDispatch();
  const tellVendorState = useSendStateToVendor();
  const { hideFailure } = useFailureToast('address');

  return ({ address_components, geometry }: PlaceDetails) => {
    // The patient may have left while the place was looked up, or chosen another one.
    if (!navigation.isFocused()) return;
    hideFailure();
    const address = extractAddress(address_components, geometry);
    // A pharmacy may be in another state than the patient, who must get a provider licensed where they are.
    if (navigationFrom !== 'TelehealthPharmacySearch')
      void sendInVisitsTurn(() => tellVendorState(address.state));
    dispatch(actions.setAddress(address));
    if (navigationFrom === 'Dashboard_GetVirtualUrgentCare')
      navigation.dispatch(StackActions.replace('TelehealthIntro'));
    else (goOn[navigationFrom] ?? navigation.goBack)();
  };
};
