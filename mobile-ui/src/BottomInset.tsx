import { use } from 'react';
import { View } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

/** The height of the home indicator or of Android's navigation bar, which takes the touches in its area. */
export const useBottomInset = () => use(SafeAreaInsetsContext)?.bottom ?? 0;

/** Ends scrolling content that reaches the screen's bottom edge, so that its last row can be pressed. */
export const BottomInset = () => <View style={{ height: useBottomInset() }} />;
