import type { ReactNode } from 'react';
import { Pressable, type PressableProps, type StyleProp, View, type ViewStyle } from 'react-native';

interface PressAreaProps extends Omit<PressableProps, 'children' | 'style'> {
  /** Receives the pressed state. */
  children: (pressed: boolean) => ReactNode;
  style?: StyleProp<ViewStyle>;
}

/** A button if it has `onPress`; otherwise a plain view that isn't focusable. */
export const PressArea = ({ onPress, children, style, ...props }: PressAreaProps) =>
  onPress ? (
    <Pressable role="button" {...props} onPress={onPress} style={style}>
      {({ pressed }) => children(pressed)}
    </Pressable>
  ) : (
    <View testID={props.testID} style={style}>
      {children(false)}
    </View>
  );
