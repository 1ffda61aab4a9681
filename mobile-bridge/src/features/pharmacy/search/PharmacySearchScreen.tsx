/*
 * Lets the patient search for a pharmacy and open one in a sheet. The field shows the typed text
 * at once, while the results follow it after a pause. Pressing a result fills the sheet, and a
 * change made there leads back to the medication list.
 */
import { StackActions, useNavigation } from '@react-navigation/native';
import { KeyboardAvoider } from '@wren/mobile-ui';
import { useState } from 'react';
import { Keyboard } from 'react-native';
import { Features } from '../../../contract';
import { MedicationsStackRoutes } from '../../medications/routes';
import { PharmacyDetailsModal } from '../components';
import type { Pharmacy } from '../records/Pharmacy';
import { SearchField } from './SearchField';
import { SearchResults } from './SearchResults';
import { useDebounce } from './useDebounce';

const TYPING_PAUSE = 300;

export const PharmacySearchScreen = () => {
  const navigation = useNavigation();
  const [text, setText] = useState('');
  const search = useDebounce(text, TYPING_PAUSE);
  // Closing the sheet resets only isSheetVisible, so this still holds the last pharmacy that was
  // pressed.
  const [selected, setSelected] = useState<Pharmacy>();
  const [isSheetVisible, setIsSheetVisible] = useState(false);

  const select = (pharmacy: Pharmacy) => {
    Keyboard.dismiss();
    setSelected(pharmacy);
    setIsSheetVisible(true);
  };

  const returnToMedications = () => {
    setIsSheetVisible(false);
    // The target lies in another feature, so the action goes to the parent navigator. Without a
    // parent nothing happens.
    navigation
      .getParent()
      ?.dispatch(StackActions.popTo(Features.Medications, { screen: MedicationsStackRoutes.MedicationList }));
  };

  return (
    <KeyboardAvoider>
      <PharmacyDetailsModal
        variant="change"
        pharmacy={selected}
        isVisible={isSheetVisible}
        onPressClose={() => setIsSheetVisible(false)}
        onPharmacyChanged={returnToMedications}
      />
      <SearchField text={text} onChangeText={setText} canClear={search !== ''} />
      <SearchResults search={search} isFieldEmpty={text === ''} onSelect={select} />
    </KeyboardAvoider>
  );
};
