import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

/** A frame has no size of its own: without a given height it fills what room there is. */
export const frameStyle = (style: StyleProp<ViewStyle>): ViewStyle => {
  const given = StyleSheet.flatten(style) ?? {};
  return given.height === undefined ? { flex: 1, ...given } : given;
};
