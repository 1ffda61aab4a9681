import type { ReactNode } from 'react';
import { Pressable, type PressableProps, type StyleProp, View, type ViewStyle } from 'react-native';

interface PressAreaProps extends Omit<PressableProps, 'children' | 'style'> {
  /** Given whether a finger is down. */
  children: (pressed: boolean) => ReactNode;
  style?: StyleProp<ViewStyle>;
}

/** A button where there is something to press; else a plain box, at which no screen reader or key stops. */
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
