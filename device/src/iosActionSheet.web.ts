import type { IosActionSheet } from './small.types';

// `react-native-web` has no `ActionSheetIOS`, and importing it anyway would bundle that whole library.
export const iosActionSheet: IosActionSheet | undefined = undefined;
