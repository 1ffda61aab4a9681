import type { ErrorLike } from '@apollo/client';
import { links } from '@wren/device';
import { WuiButton, WuiIcon, WuiText } from '@wren/mobile-ui';
import { StyleSheet, View } from 'react-native';
import { AppContextType, useApp } from '../contract';
import { ErrorCode, getErrorCode } from '../queries';
import { settings } from '../settings';

/** Whether the practice doesn't know the patient; only one brand shows this. */
export const checkAccountError = (appContext: AppContextType, error?: ErrorLike) =>
  appContext === AppContextType.kestrel &&
  error !== undefined &&
  getErrorCode(error) === ErrorCode.ACCOUNT_NOT_FOUND;

const openPortal = async () => {
  const address = settings.practicePortal;
  if (await links.canOpen(address)) await links.open(address);
  else console.log(`Don't know how to open this URL: ${address}`);
};

/** Replaces a screen's content when `checkAccountError` is true. */
export const ConnectAccountErrorScreen = () => {
  const isKestrel = useApp().appContext === AppContextType.kestrel;
  const { supportMailbox } = settings;
  return (
    <View testID="connect-account-error" style={[styles.panel, { paddingBottom: isKestrel ? 88 : 32 }]}>
      <WuiIcon.Simple src="alert-circle-outline" size={32} color="blue" />
      <WuiText
        role="heading"
        textVariant="font-heading-3"
        text="Unable to connect to account"
        style={styles.title}
      />
      <WuiText testID="desc_text" textVariant="font-body-1" style={styles.description}>
        {"Looks like there's something wrong with your account. Email support at\u00a0"}
        <WuiText
          text={supportMailbox}
          style={styles.link}
          // A phone may have no mail app.
          onPress={() => links.open(`mailto:${supportMailbox}`).catch(() => {})}
        />
        {'\u00a0to resolve this issue.'}
      </WuiText>
      <WuiButton
        buttonVariant="secondary"
        buttonSize="medium"
        text="View Documents in Athena portal"
        onPress={openPortal}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  panel: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  title: { marginTop: 16, fontWeight: 'bold', textAlign: 'center' },
  description: { marginVertical: 16, marginHorizontal: 8, textAlign: 'center' },
  link: { color: 'blue' },
});
