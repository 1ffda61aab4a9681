/*
 * Shows one button that opens a web form. Pressing it navigates to the WebView feature's landing
 * screen, with the address from the app's environment variables, the button flags and a script as
 * params.
 */
import { type NavigationProp, type ParamListBase, useNavigation, useRoute } from '@react-navigation/native';
import { WuiButton } from '@wren/mobile-ui';
import { useTranslation } from 'react-i18next';
import { HeaderDefault, RootView, Title, TitleContainer, withScrollAnimation } from '../chrome';
import { Features, useApp } from '../contract';

/**
 * Runs as text inside the web page, so it can use nothing from this module. It hides only the
 * first match of each name and skips a missing one.
 */
const hideFrameOfPage = `for (const name of ['header', 'footer']) {
  const part = document.querySelector(name);
  if (part) part.style.display = 'none';
}`;

/** Of the documents, the request for a provider's note. */
export const DocumentsStackNavigator = withScrollAnimation(() => {
  const { t } = useTranslation('documents');
  const { name } = useRoute();
  // ParamListBase leaves route names and params unchecked, so a misspelled one still compiles.
  const { navigate } = useNavigation<NavigationProp<ParamListBase>>();
  const { REQUEST_PROVIDER_NOTE_ORIOLE_URL: uri } = useApp().environmentVariables;

  const openForm = () =>
    navigate(Features.WebView, {
      screen: 'WebViewLandingScreen',
      params: {
        uri,
        showBackButton: true,
        showCloseButton: true,
        showExitForm: true,
        injectedJavaScript: hideFrameOfPage,
      },
    });

  return (
    <RootView>
      <HeaderDefault title={name} />
      <TitleContainer>
        <Title text={name} />
        <WuiButton text={t('providerNoteRequestButtonTitle')} buttonSize="small" onPress={openForm} />
      </TitleContainer>
    </RootView>
  );
});
