import { useState } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { useTheme } from '../theme';
import { themedStyles } from '../themedStyles';
import { getSpaceFromToken } from '../tokens';
import WuiText from '../WuiText';
import { Switch } from './Switch';

interface WuiToggleProps {
  /** The initial state; later changes are ignored. */
  selected?: boolean;
  /** Its state, for a parent that keeps it itself. */
  value?: boolean;
  disabled?: boolean;
  label?: string;
  labelStyle?: StyleProp<TextStyle>;
  actionText?: string;
  actionTextStyle?: StyleProp<TextStyle>;
  onToggle?: (value: boolean) => void;
  containerStyle?: StyleProp<ViewStyle>;
}

export const WuiToggle = ({
  selected = false,
  value,
  disabled = false,
  label,
  labelStyle,
  actionText,
  actionTextStyle,
  onToggle,
  containerStyle,
}: WuiToggleProps) => {
  const { theme } = useTheme();
  const styles = getStylesWithTheme(theme);
  const [isOn, setIsOn] = useState(selected);

  const toggle = (newValue: boolean) => {
    setIsOn(newValue);
    onToggle?.(newValue);
  };

  return (
    <View aria-disabled={disabled} style={[containerStyle, disabled && styles.disabled]}>
      {label ? (
        <WuiText
          text={`${label} *`}
          textVariant="font-subheading-1"
          style={[styles.label, labelStyle, disabled && styles.disabledText]}
        />
      ) : null}
      <View style={styles.row}>
        <Switch
          value={value ?? isOn}
          disabled={disabled}
          label={actionText || label}
          onValueChange={toggle}
        />
        {actionText ? (
          <WuiText
            text={actionText}
            textVariant="font-body-1"
            style={[styles.action, actionTextStyle, disabled && styles.disabledText]}
          />
        ) : null}
      </View>
    </View>
  );
};

const getStylesWithTheme = themedStyles(({ colors, spacing }) =>
  StyleSheet.create({
    disabled: { opacity: 0.5 },
    label: { paddingVertical: getSpaceFromToken(spacing['space-20']), color: colors['color-text-default'] },
    row: { flexDirection: 'row', alignItems: 'center' },
    action: { flexShrink: 1, paddingHorizontal: getSpaceFromToken(spacing['space-60']) },
    disabledText: { color: colors['color-text-secondary'] },
  }),
);
