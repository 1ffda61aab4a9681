import { StyleSheet, View } from 'react-native';
import { type ColorToken, useTheme } from '../theme';
import { themedStyles } from '../themedStyles';
import { getBorderRadiusFromToken, getSpaceFromToken } from '../tokens';
import WuiIcon, { type IconSource } from '../WuiIcon';
import WuiText from '../WuiText';

type LozengeVariant = 'info' | 'attention' | 'critical' | 'success' | 'neutral';

interface WuiLozengeProps {
  label?: string;
  leadingIcon?: IconSource;
  variant?: LozengeVariant;
}

const variants: Record<LozengeVariant, { background: ColorToken; text: ColorToken }> = {
  info: { background: 'color-background-fill-info-default', text: 'color-text-info-default' },
  attention: { background: 'color-background-fill-attention-default', text: 'color-text-attention-default' },
  critical: {
    background: 'color-background-fill-critical-tertiary-default',
    text: 'color-text-critical-default',
  },
  success: { background: 'color-background-fill-success-default', text: 'color-text-success-default' },
  neutral: { background: 'color-background-fill-disabled', text: 'color-text-secondary' },
};

/** A small coloured status label. */
export const WuiLozenge = ({ label, leadingIcon, variant = 'info' }: WuiLozengeProps) => {
  const { theme } = useTheme();
  const styles = getStylesWithTheme(theme);
  const { background, text } = variants[variant] ?? variants.neutral;
  const color = theme.colors[text];

  return (
    <View style={[styles.lozenge, { backgroundColor: theme.colors[background] }]}>
      {leadingIcon && (
        <View style={styles.icon}>
          <WuiIcon.Simple src={leadingIcon} color={color} iconSize="size-16" />
        </View>
      )}
      <WuiText
        text={label}
        textVariant="font-subheading-2"
        style={[styles.label, { color }, leadingIcon ? styles.afterIcon : null]}
      />
    </View>
  );
};

const getStylesWithTheme = themedStyles(({ border, spacing }) =>
  StyleSheet.create({
    lozenge: {
      flexDirection: 'row',
      alignItems: 'center',
      paddingHorizontal: getSpaceFromToken(spacing['space-40']),
      paddingVertical: getSpaceFromToken(spacing['space-20']),
      borderRadius: getBorderRadiusFromToken(border.radius['border-radius-20']),
    },
    icon: { width: 16, height: 16, alignItems: 'center', justifyContent: 'center' },
    label: { flexShrink: 1 },
    afterIcon: { marginLeft: getSpaceFromToken(spacing['space-20']) },
  }),
);
