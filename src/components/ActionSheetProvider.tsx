import {
  type ActionSheetProps,
  type ActionSheetProviderRef,
  ActionSheetProvider as ExpoActionSheet,
} from '@expo/react-native-action-sheet';
import { CoveredContext, iosActionSheet } from '@wren/device';
import { nativeDriver } from '@wren/mobile-ui';
import {
  createContext,
  type PropsWithChildren,
  use,
  useEffect,
  useEffectEvent,
  useRef,
  useState,
} from 'react';
import { StyleSheet, View } from 'react-native';
import { onAccountLeft } from '../core/accountCleanup';

type ShowActionSheet = ActionSheetProps['showActionSheetWithOptions'];

const ActionSheetContext = createContext<ShowActionSheet>(() => {});

/** Returns the function that opens a sheet of choices. */
export const useActionSheet = () => use(ActionSheetContext);

/**
 * Expo's action sheet, closed when the app locks or the patient changes. It can only be closed by unmounting, so
 * it is a sibling of the screens instead of their parent.
 */
export const ActionSheetProvider = ({ children }: PropsWithChildren) => {
  const isCovered = use(CoveredContext);
  const sheet = useRef<ActionSheetProviderRef>(null);
  const isOpen = useRef(false);
  const [sheetKey, setSheetKey] = useState(0);

  const close = useEffectEvent(() => {
    if (!isOpen.current) return;
    isOpen.current = false;
    if (iosActionSheet) iosActionSheet.dismissActionSheet();
    else setSheetKey(key => key + 1);
  });

  useEffect(() => {
    if (isCovered) close();
  }, [isCovered]);
  useEffect(() => onAccountLeft(() => close()), []);

  const show: ShowActionSheet = (options, onChoice) => {
    isOpen.current = true;
    // A modal also keeps the keyboard and the screen reader inside the sheet.
    sheet.current?.showActionSheetWithOptions({ ...options, useModal: true }, index => {
      isOpen.current = false;
      return onChoice(index);
    });
  };

  return (
    <ActionSheetContext value={show}>
      <View style={styles.screens}>{children}</View>
      {!isCovered && (
        <View style={styles.sheet}>
          <ExpoActionSheet key={sheetKey} ref={sheet} useNativeDriver={nativeDriver}>
            <View />
          </ExpoActionSheet>
        </View>
      )}
    </ActionSheetContext>
  );
};

const styles = StyleSheet.create({ screens: { flex: 1 }, sheet: { position: 'absolute' } });
