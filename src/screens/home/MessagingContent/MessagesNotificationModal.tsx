import { Modal } from '@wren/device';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { Icon, Text } from '#/components/base';
import { BottomButtonsList } from '#/components/partial/BottomButtonsList';
import { colors, defaultTheme, spacing } from '#/components/theme';

interface MessagesNotificationModalProps {
  visible: boolean;
  onAllow: () => unknown;
  onSkip: () => void;
}

/** Explains what a patient misses without notifications. */
export const MessagesNotificationModal = ({ visible, onAllow, onSkip }: MessagesNotificationModalProps) => {
  const { t } = useTranslation('screen-Messages-NotificationModal');
  const look = { animatedStyle: styles.button, textStyle: styles.label };

  return (
    <Modal
      aria-label={t('title')}
      transparent
      animationType="slide"
      visible={visible}
      onRequestClose={onSkip}
    >
      <View style={styles.overlay}>
        <View style={styles.sheet}>
          <View style={styles.content}>
            <Icon name="bell-outline" size={40} color="brandActionBlue" />
            <Text variant="title1" role="heading" textAlign="center" style={styles.title}>
              {t('title')}
            </Text>
            <Text style={styles.subtitle}>{t('subtitle')}</Text>
          </View>
          <BottomButtonsList
            isTransparent
            variant="vertical"
            buttons={[
              { ...look, title: t('allow'), onPress: onAllow },
              { ...look, title: t('skip'), variant: 'secondary', onPress: onSkip },
            ]}
          />
        </View>
      </View>
    </Modal>
  );
};

const styles = StyleSheet.create({
  overlay: { flex: 1, justifyContent: 'flex-end', backgroundColor: colors.objectOverlay },
  sheet: {
    padding: spacing.base,
    paddingTop: spacing.expanded,
    borderTopLeftRadius: spacing.expanded,
    borderTopRightRadius: spacing.expanded,
    backgroundColor: colors.backgroundPrimary,
  },
  content: { alignItems: 'center', gap: spacing.standard, marginHorizontal: spacing.expanded },
  title: { fontSize: 20, lineHeight: 22 },
  subtitle: { lineHeight: 25 },
  button: { minHeight: 50, borderRadius: spacing.base },
  label: { fontFamily: defaultTheme.fontFamilies.body1Medium, fontSize: 16 },
});
