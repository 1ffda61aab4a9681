/*
 * Shows the system's action sheet on iOS and tracks whether one is open, so that a dismissal
 * without a sheet does nothing. Elsewhere the export is undefined.
 */
import { ActionSheetIOS, Platform } from 'react-native';
import type { IosActionSheet } from './small.types';

let isOpen = false;

const systemSheet: IosActionSheet = {
  showActionSheetWithOptions: (options, onChoice) => {
    isOpen = true;
    ActionSheetIOS.showActionSheetWithOptions(options, index => {
      // Cleared before the callback, which may open another sheet and set it again.
      isOpen = false;
      onChoice(index);
    });
  },
  dismissActionSheet: () => {
    if (isOpen) ActionSheetIOS.dismissActionSheet();
    isOpen = false;
  },
};

export const iosActionSheet = Platform.OS === 'ios' ? systemSheet : undefined;
