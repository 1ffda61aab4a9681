import type { ReactNode } from 'react';
import {
  Animated,
  Platform,
  Pressable,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { nativeDriver } from '../nativeDriver';
import { Icon } from './Icon';
import { TextInput, type TextInputProps } from './TextInput';
import { useMotion } from './useMotion';

export interface ChooserFieldProps extends Omit<TextInputProps, 'value' | 'onPress' | 'ref'> {
  text: string;
  isOpen?: boolean;
  onPress: () => void;
  disabled?: boolean;
  accessibilityLabel?: string;
  /** What is spoken as the chosen value, where it isn't the field's text. */
  valueText?: string;
  before?: ReactNode;
  chevronSize?: number;
  style?: StyleProp<ViewStyle>;
}

/** A field that is read only: a press opens what its value is chosen from. */
export const ChooserField = ({
  text,
  isOpen = false,
  onPress,
  disabled = false,
  accessibilityLabel,
  valueText = text,
  chevronSize = 24,
  style,
  ...rest
}: ChooserFieldProps) => {
  const turn = useMotion(Number(isOpen), {
    from: Number(isOpen),
    duration: 250,
    useNativeDriver: nativeDriver,
  });
  const rotate = turn.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '-180deg'] });

  return (
    <Pressable
      role="spinbutton"
      aria-label={accessibilityLabel}
      aria-valuetext={valueText}
      // In a browser this role knows no such state.
      aria-expanded={Platform.OS === 'web' ? undefined : isOpen}
      disabled={disabled}
      onPress={onPress}
      style={[styles.field, disabled && styles.disabled]}
    >
      <View style={styles.untouchable} aria-hidden>
        <TextInput
          {...rest}
          value={text}
          focused={isOpen}
          editable={false}
          tabIndex={-1}
          after={
            <Animated.View style={{ transform: [{ rotate }] }}>
              <Icon name="chevron-down" size={chevronSize} color="objectPrimary" />
            </Animated.View>
          }
          style={style}
        />
      </View>
    </Pressable>
  );
};

const styles = StyleSheet.create({
  field: { width: '100%' },
  disabled: { opacity: 0.5 },
  untouchable: { pointerEvents: 'none' },
});
