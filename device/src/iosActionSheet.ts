import { ActionSheetIOS, Platform } from 'react-native';
import type { IosActionSheet } from './small.types';

export const iosActionSheet: IosActionSheet | undefined = Platform.OS === 'ios' ? ActionSheetIOS : undefined;
