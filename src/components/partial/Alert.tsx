import { useTranslation } from 'react-i18next';
import { ActivityIndicator, Pressable, StyleSheet, View } from 'react-native';
import { Card, type CardProps, Icon } from '#/components/base';
import type { GlyphName } from '#/components/base/Icon';
import { colors, spacing } from '#/components/theme';

interface AlertProps extends CardProps {
  icon?: GlyphName;
  showIcon?: boolean;
  loading?: boolean;
  dismissable?: boolean;
  onDismissable?: () => void;
}

/** An inline alert banner. */
export const Alert = ({
  children,
  icon = 'alert-circle',
  showIcon = true,
  loading,
  variant = 'secondary',
  dismissable = false,
  onDismissable,
  style,
  ...rest
}: AlertProps) => {
  const { t } = useTranslation();
  const isWarning = variant === 'warning';
  const glyphColor = isWarning ? 'brandSecondary' : 'textPrimary';

  return (
    <Card
      {...rest}
      variant={variant}
      flexDirection="row"
      alignItems="center"
      style={[styles.card, style, isWarning ? styles.warning : styles.plain]}
    >
      {loading ? (
        <ActivityIndicator
          size="small"
          color={isWarning ? colors.brandSecondary : colors.brandPrimary}
          style={styles.leading}
        />
      ) : (
        showIcon && <Icon name={icon} color={glyphColor} style={[styles.leading, styles.top]} />
      )}
      <View role="alert" style={styles.content}>
        {children}
      </View>
      {dismissable && onDismissable && (
        <Pressable
          role="button"
          aria-label={t('accessibility.close')}
          onPress={onDismissable}
          style={[styles.close, styles.top]}
        >
          <Icon name="x" size={16} color={glyphColor} />
        </Pressable>
      )}
    </Card>
  );
};

const styles = StyleSheet.create({
  card: { borderRadius: 12 },
  warning: { backgroundColor: colors.brandSecondaryLight },
  plain: { backgroundColor: colors.brandPrimaryLight },
  leading: { marginRight: spacing.standard },
  top: { alignSelf: 'flex-start' },
  content: { flex: 1 },
  // A 44 pt touch target that leaves the icon in the corner.
  close: {
    width: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    marginTop: -14,
    marginRight: -14,
    marginLeft: spacing.standard - 14,
  },
});
