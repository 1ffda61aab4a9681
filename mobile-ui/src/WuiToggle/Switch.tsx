import { useEffect, useRef } from 'react';
import { Animated, Pressable, StyleSheet, View } from 'react-native';
import { keyPress } from '../keyPress';
import { nativeDriver } from '../nativeDriver';
import { useTheme } from '../theme';
import { touchArea } from '../touchArea';
import { useIsLocked } from '../useWrite';

interface SwitchProps {
  value: boolean;
  disabled: boolean;
  label?: string;
  onValueChange: (value: boolean) => void;
}

const WIDTH = 52;
const HEIGHT = 32;
const KNOB = 26;
const GAP = (HEIGHT - KNOB) / 2;
const SLIDE_DURATION = 150;

export const Switch = ({ value, disabled, label, onValueChange }: SwitchProps) => {
  const { colors } = useTheme().theme;
  const position = useRef(new Animated.Value(value ? 1 : 0)).current;
  const press = useIsLocked() || disabled ? undefined : () => onValueChange(!value);

  useEffect(() => {
    const toValue = value ? 1 : 0;
    Animated.timing(position, { toValue, duration: SLIDE_DURATION, useNativeDriver: nativeDriver }).start();
  }, [value, position]);

  const slide = position.interpolate({ inputRange: [0, 1], outputRange: [GAP, WIDTH - KNOB - GAP] });
  const trackColor = colors[value ? 'color-background-fill-brand-default' : 'color-border-default'];
  return (
    <View {...keyPress.bySpace(press)}>
      <Pressable
        role="switch"
        aria-checked={value}
        aria-disabled={disabled}
        aria-label={label}
        disabled={disabled}
        onPress={press}
        style={[touchArea(HEIGHT), styles.rounded]}
      >
        <View style={[styles.track, { backgroundColor: trackColor }]}>
          <Animated.View style={[styles.knob, { transform: [{ translateX: slide }] }]} />
        </View>
      </Pressable>
    </View>
  );
};

const styles = StyleSheet.create({
  rounded: { borderRadius: HEIGHT / 2 },
  track: { width: WIDTH, height: HEIGHT, borderRadius: HEIGHT / 2, justifyContent: 'center' },
  knob: { width: KNOB, height: KNOB, borderRadius: KNOB / 2, backgroundColor: 'white' },
});
