import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

/** A frame has no intrinsic size: without a height it fills the available space. */
export const frameStyle = (style: StyleProp<ViewStyle>): ViewStyle => {
  const given = StyleSheet.flatten(style) ?? {};
  return given.height === undefined ? { flex: 1, ...given } : given;
};
