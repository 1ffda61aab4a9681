import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { spacing } from '#/components/theme';
import { IconButton } from './IconButton';
import { Text } from './Text';

interface SheetTitleProps {
  title?: string;
  onClose: () => void;
  closeLabel?: string;
  size?: 'small' | 'large';
}

/** A sheet's header: the title, with a close button on the left. */
export const SheetTitle = ({ title, onClose, closeLabel, size = 'small' }: SheetTitleProps) => {
  const { t } = useTranslation();

  return (
    <View style={[styles.bar, size === 'large' && styles.large]}>
      <IconButton
        icon="x"
        variant="secondary"
        size={size}
        hitSlop={10}
        aria-label={closeLabel ?? t('accessibility.close')}
        onPress={onClose}
        style={styles.close}
      />
      <Text variant="body1Bold" role="heading" textAlign="center" numberOfLines={2} style={styles.title}>
        {title}
      </Text>
    </View>
  );
};

const styles = StyleSheet.create({
  bar: { width: '100%', minHeight: 67, alignItems: 'center', justifyContent: 'center' },
  large: { minHeight: 86 },
  close: { position: 'absolute', left: 0, margin: spacing.standard },
  // The button's width on both sides keeps the title centred.
  title: { marginHorizontal: 72 },
});
