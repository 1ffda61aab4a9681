import type { ReactNode } from 'react';
import { type FlexStyle, type StyleProp, View, type ViewStyle } from 'react-native';

interface WuiFlexBoxProps {
  flexDirection?: FlexStyle['flexDirection'];
  justifyContent?: FlexStyle['justifyContent'];
  alignItems?: FlexStyle['alignItems'];
  style?: StyleProp<ViewStyle>;
  testID?: string;
  children?: ReactNode;
}

export const WuiFlexBox = ({
  flexDirection,
  justifyContent,
  alignItems,
  style,
  testID,
  children,
}: WuiFlexBoxProps) => (
  <View testID={testID} style={[{ flexDirection, justifyContent, alignItems }, style]}>
    {children}
  </View>
);
