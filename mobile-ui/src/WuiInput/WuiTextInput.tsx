import { type ReactNode, useRef } from 'react';
import { Pressable, StyleSheet, type TextInput, View } from 'react-native';
import { OutlinedField, type OutlinedFieldProps } from './OutlinedField';

export interface WuiTextInputProps extends Omit<OutlinedFieldProps, 'ref' | 'right'> {
  /** Overlays the field's right end. */
  right?: ReactNode;
  /** Changes the text. What is typed next goes into the field. */
  onPressRight?: () => void;
}

export const WuiTextInput = ({ right, onPressRight, ...field }: WuiTextInputProps) => {
  const input = useRef<TextInput>(null);

  const pressRight = () => {
    onPressRight?.();
    input.current?.focus();
  };

  return (
    <View style={field.multiline && styles.stretchable}>
      <OutlinedField ref={input} {...field} />
      {right && (
        <Pressable role="button" onPress={pressRight} style={styles.right}>
          {right}
        </Pressable>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  stretchable: { flexGrow: 1, flexShrink: 1 },
  right: { position: 'absolute', top: 0, right: 12, height: '100%', justifyContent: 'center' },
});
