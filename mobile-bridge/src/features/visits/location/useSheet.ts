import { type ActionSheetOptions, useActionSheet } from '@expo/react-native-action-sheet';
import { useTheme } from '@wren/mobile-ui';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

/** Opens a sheet of choices in the brand's typography. */
export const useSheet = () => {
  const { showActionSheetWithOptions } = useActionSheet();
  const { bottom } = useSafeAreaInsets();
  const { colors, text } = useTheme().theme;
  const { fontFamily, fontSize } = text['font-body-1'];

  return (options: ActionSheetOptions, onChoice: (index?: number) => void) =>
    showActionSheetWithOptions(
      {
        // Keeps the keyboard and the screen reader inside the sheet.
        useModal: true,
        textStyle: { fontFamily, fontSize, color: colors['color-text-default'] },
        titleTextStyle: { fontFamily, fontSize, color: colors['color-text-default'] },
        messageTextStyle: { fontFamily, color: colors['color-text-secondary'] },
        containerStyle: { paddingBottom: bottom },
        ...options,
      },
      onChoice,
    );
};
