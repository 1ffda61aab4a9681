import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { OutlinedField, type OutlinedFieldProps } from './OutlinedField';

export interface WuiTextInputProps extends Omit<OutlinedFieldProps, 'right'> {
  /** Overlays the field's right end. */
  right?: ReactNode;
  onPressRight?: () => void;
}

export const WuiTextInput = ({ right, onPressRight, ...field }: WuiTextInputProps) => (
  <View style={field.multiline && styles.stretchable}>
    <OutlinedField {...field} />
    {right && (
      <Pressable role="button" onPress={onPressRight} style={styles.right}>
        {right}
      </Pressable>
    )}
  </View>
);

const styles = StyleSheet.create({
  stretchable: { flexGrow: 1, flexShrink: 1 },
  right: { position: 'absolute', top: 0, right: 12, height: '100%', justifyContent: 'center' },
});
