/*
 * Shows a banner inviting the patient to request a provider note, and opens the request form in
 * the web view feature. One boolean, `isShown`, decides both whether the banner renders and
 * whether the viewed event is recorded. Pressing the button records a click, then navigates with
 * the form's address and a script that hides the header and footer of the page itself.
 */
import { type NavigationProp, type ParamListBase, useNavigation } from '@react-navigation/native';
import {
  Banner,
  getBorderRadiusFromToken,
  getSpaceFromToken,
  themedStyles,
  useTheme,
  WuiButton,
  WuiText,
} from '@wren/mobile-ui';
import { useEffect } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { AnalyticSegmentSource, ProviderNoteEventName, useAnalytics } from '../../analytics';
import { AppContextType, Features, useApp } from '../../contract';
import { WebViewStackRoutes } from '../webView/routes';

const source = AnalyticSegmentSource.viewDocuments;

/**
 * Kept as text because it runs inside the loaded web page, not in the app. `querySelector` gives
 * null for a tag the page lacks, hence the check, and it finds just the first match of each name.
 */
const hideHeaderAndFooter = `for (const name of ['header', 'footer']) {
  const part = document.querySelector(name);
  if (part) part.style.display = 'none';
}`;

export const RequestProviderNoteView = () => {
  const { t } = useTranslation('documents');
  const { appContext, environmentVariables, isRequestProviderNoteEnabled } = useApp();
  const { navigate } = useNavigation<NavigationProp<ParamListBase>>();
  const styles = getStylesWithTheme(useTheme().theme);
  const recordEvent = useAnalytics();
  const uri = environmentVariables.REQUEST_PROVIDER_NOTE_ORIOLE_URL;
  // An unset or empty address counts as switched off, so the button that calls `openForm` can't
  // appear without a `uri` to open.
  const isShown = Boolean(uri && isRequestProviderNoteEnabled);

  // Records on mount if the banner is shown, or later when `isShown` turns true. A new
  // `recordEvent` identity would also run it again.
  useEffect(() => {
    if (isShown) recordEvent(ProviderNoteEventName.providerNoteBannerViewed, { source });
  }, [isShown, recordEvent]);

  const openForm = () => {
    recordEvent(ProviderNoteEventName.providerNoteBannerClicked, { source });
    navigate(Features.WebView, {
      screen: WebViewStackRoutes.LandingScreen,
      params: {
        uri,
        hideHeader: false,
        showBackButton: true,
        showCloseButton: true,
        showExitForm: true,
        injectedJavaScript: hideHeaderAndFooter,
      },
    });
  };

  // Has to stay below the hooks: React needs the same hooks to run on each render, including those
  // that show nothing.
  if (!isShown) return null;
  return (
    <View style={styles.strip}>
      <Banner flexDirection="column" containerStyle={styles.banner}>
        <WuiText text={t('providerNoteTitle')} textVariant="font-heading-4" style={styles.title} />
        <WuiText text={t('providerNoteDescription')} textVariant="font-body-2" style={styles.description} />
        <WuiButton
          text={t('providerNoteRequestButtonTitle')}
          buttonSize="small"
          buttonVariant={appContext === AppContextType.kestrel ? 'secondary' : 'primary'}
          onPress={openForm}
        />
      </Banner>
    </View>
  );
};

const getStylesWithTheme = themedStyles(({ border, colors, spacing }) =>
  StyleSheet.create({
    strip: { padding: getSpaceFromToken(spacing['space-100']) },
    banner: {
      paddingVertical: getSpaceFromToken(spacing['space-100']),
      borderRadius: getBorderRadiusFromToken(border.radius['border-radius-80']),
      backgroundColor: colors['color-background-surface-secondary-default'],
    },
    title: { textAlign: 'center' },
    description: { textAlign: 'center', color: colors['color-text-secondary'] },
  }),
);
