import { Modal } from '@wren/device';
import { useTranslation } from 'react-i18next';
import { Image, StyleSheet, useWindowDimensions, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { notifications } from '#/asset/img/index.generated';
import { Text } from '#/components/base';
import { colors, spacing } from '#/components/theme';
import { useLoadPreferencesOnFocus } from '#/core/push/useQueryNotificationPreferences';
import { BottomButtonsList } from './BottomButtonsList';

interface NotificationPermissionModalProps {
  visible: boolean;
  /** The buttons show a spinner while a returned promise is pending. */
  onAllow: () => unknown;
  onSkip: () => unknown;
}

const SMALL_WINDOW = 708;

/** Explains the notifications before the system's permission prompt. */
export const NotificationPermissionModal = ({
  visible,
  onAllow,
  onSkip,
}: NotificationPermissionModalProps) => {
  const { t } = useTranslation('screen-NotificationSetting-NotificationModal');
  const { height } = useWindowDimensions();
  const pictureHeight = height * (height < SMALL_WINDOW ? 0.4 : 0.5);
  // The server creates a patient's preferences on first read; "Allow" needs them to exist.
  useLoadPreferencesOnFocus();

  return (
    <Modal
      aria-label={t('title')}
      animationType="slide"
      visible={visible}
      onRequestClose={() => void onSkip()}
    >
      <SafeAreaView edges={['top', 'left', 'right']} style={styles.screen}>
        <View style={styles.content}>
          <Image
            alt=""
            source={notifications}
            resizeMode="contain"
            style={[styles.picture, { height: pictureHeight }]}
          />
          <Text variant="title1" role="heading" textAlign="center">
            {t('title')}
          </Text>
          <Text textAlign="center">{t('subtitle')}</Text>
        </View>
        <BottomButtonsList
          variant="vertical"
          buttons={[
            { title: t('allow'), onPress: onAllow },
            { title: t('skip'), variant: 'secondary', onPress: onSkip },
          ]}
        />
      </SafeAreaView>
    </Modal>
  );
};

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.backgroundPrimary },
  content: { flex: 1, alignItems: 'center', gap: spacing.standard, padding: spacing.gutter },
  picture: { width: '100%', flexShrink: 1 },
});
