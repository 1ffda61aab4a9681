import {
  getSpaceFromToken,
  themedStyles,
  useTheme,
  WuiBottomSheet,
  WuiButton,
  WuiIcon,
  WuiText,
} from '@wren/mobile-ui';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { AppContextType, useApp } from '../../../contract';
import {
  AFTERCARE_SUPPORT_PHONE_NUMBER,
  KESTREL_SUPPORT_PHONE_NUMBER,
  KESTREL_SUPPORT_PHONE_NUMBER_OTHER,
  WREN_SUPPORT_PHONE_NUMBER,
} from '../constants';
import { AftercareButton, CallButton } from './CallButton';

interface SheetProps {
  isOpen: boolean;
  handleClose: () => void;
}

export const BottomSheetMessagingUnavailable = (props: SheetProps) => {
  const { t } = useTranslation('messaging');
  const styles = getStylesWithTheme(useTheme().theme);
  const isWren = useApp().appContext === AppContextType.wren;
  return (
    <WuiBottomSheet {...props} showCloseIcon={false}>
      <View style={styles.content}>
        <WuiText role="heading" text={t('messagingUnavailableForOriole')} textVariant="font-heading-3" />
        <WuiText
          testID="desc_text"
          text={t('messagingUnavailableDesc', { phone: AFTERCARE_SUPPORT_PHONE_NUMBER })}
        />
        <AftercareButton number={isWren ? WREN_SUPPORT_PHONE_NUMBER : undefined} />
        <WuiButton text={t('done')} buttonSize="medium" onPress={props.handleClose} />
      </View>
    </WuiBottomSheet>
  );
};

export const BottomSheetMessageSendFailure = (props: SheetProps) => {
  const { t } = useTranslation('messaging');
  const { theme } = useTheme();
  const styles = getStylesWithTheme(theme);
  const isWren = useApp().appContext === AppContextType.wren;
  return (
    <WuiBottomSheet {...props}>
      <View style={styles.content}>
        <View style={styles.icon}>
          <WuiIcon.Simple src="alert-circle-outline" size={32} color={theme.colors['color-icon-critical']} />
        </View>
        <WuiText
          role="heading"
          text={t('messageFailedToSend')}
          textVariant="font-heading-3"
          style={[styles.centred, styles.critical]}
        />
        <WuiText testID="desc_text" text={t('messageFailedDescription')} style={styles.centred} />
        {isWren ? (
          <CallButton number={WREN_SUPPORT_PHONE_NUMBER} />
        ) : (
          <CallButton number={KESTREL_SUPPORT_PHONE_NUMBER} label={KESTREL_SUPPORT_PHONE_NUMBER_OTHER} />
        )}
        <WuiButton text={t('okay')} buttonSize="medium" onPress={props.handleClose} />
      </View>
    </WuiBottomSheet>
  );
};

const getStylesWithTheme = themedStyles(({ colors, spacing }) =>
  StyleSheet.create({
    content: {
      gap: getSpaceFromToken(spacing['space-80']),
      padding: getSpaceFromToken(spacing['space-100']),
    },
    icon: { alignItems: 'center' },
    centred: { textAlign: 'center' },
    critical: { color: colors['color-text-critical-default'] },
  }),
);
