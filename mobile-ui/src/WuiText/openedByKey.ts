import type { TextProps } from 'react-native';

/** Nothing on phones, where a pressable text is reached by the screen reader as it is. */
export const openedByKey = (_onPress: TextProps['onPress']): object => ({});
