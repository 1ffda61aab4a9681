import { StyleSheet } from 'react-native';
import { Flex, type FlexProps } from '#/components/base/Flex';
import { colors, defaultTheme, spacing } from '#/components/theme';

export interface CardProps extends FlexProps {
  variant?: 'primary' | 'secondary' | 'warning';
}

export const Card = ({ variant = 'primary', style, ...rest }: CardProps) => (
  <Flex {...rest} style={[styles.box, styles[variant], style]} />
);

const styles = StyleSheet.create({
  box: { borderRadius: 16, padding: spacing.standard },
  primary: { backgroundColor: colors.backgroundPrimary, ...defaultTheme.shadows.base },
  secondary: { backgroundColor: colors.brandPrimaryLight },
  warning: { backgroundColor: colors.brandSecondaryLight },
});
