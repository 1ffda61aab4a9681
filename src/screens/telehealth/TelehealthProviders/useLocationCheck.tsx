import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { useTranslation } from 'react-i18next';
import { useSelector } from 'react-redux';
import { Dialog } from '#/components/dialog/Dialog';
import { useDialog } from '#/core/dialogs';
import { extractAddress } from '#/core/places/extractAddress';
import { useGeolocation } from '#/core/places/useGeolocation';
import { selectors } from '#/core/store/address';
import { useSendStateToVendor } from '#/core/telehealth/useSendStateToVendor';
import { sendInVisitsTurn } from '#/core/telehealth/visit';
import { getStateByCode } from '#/screens/telehealth/getStateByCode';

const MismatchDialog = ({ state, onConfirm }: { state?: string; onConfirm: () => void }) => {
  const { t } = useTranslation('screen-Telehealth-TelehealthProviders');

  return (
    <Dialog
      title={state ? t('mismatch.title', { state }) : t('mismatch.titleWithoutState')}
      subTitle={t('mismatch.subtitle')}
      confirmLabel={t('mismatch.button')}
      onConfirm={onConfirm}
      dismissable={false}
    />
  );
};

/**
 * While the device is in a different state than the saved address, a dialog requires using the current
 * location.
 */
export const useLocationCheck = () => {
  const isFocused = useIsFocused();
  const { showDialog, removeDialog } = useDialog();
  const tellVendorState = useSendStateToVendor();
  const savedState = useSelector(selectors.addressStateSelector);
  const { geocodeState, updateAddressToCurrentLocation } = useGeolocation(true);
  const currentState = geocodeState && extractAddress(geocodeState.address_components).state;
  const mustAsk = isFocused && currentState !== undefined && currentState !== (savedState ?? '');

  const showLocationMismatchDialog = useEffectEvent(() => {
    const moveHere = () => {
      // The vendor looks for the first available provider in the state that it knows.
      void sendInVisitsTurn(() => tellVendorState(currentState));
      updateAddressToCurrentLocation();
    };
    return showDialog({
      dismissable: false,
      content: <MismatchDialog state={getStateByCode(savedState)} onConfirm={moveHere} />,
    });
  });

  useEffect(() => {
    if (!mustAsk) return;
    const id = showLocationMismatchDialog();
    return () => removeDialog(id);
  }, [mustAsk, removeDialog]);
};
