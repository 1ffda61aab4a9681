import { createStackNavigator, TransitionPresets } from '@react-navigation/stack';
import i18next from 'i18next';
import { useState } from 'react';
import { StatusBar } from 'react-native';
import { useSelector } from 'react-redux';
import { isAndroid } from '#/core/platform';
import { type CardRoutes, jumpWithin, type Routes } from '#/core/routing';
import { selectors } from '#/core/store/appConfig';
import { account, booking, home, telehealth } from '#/screens';
import { GeneralTutorialsStack } from './GeneralTutorialsStack';
import { closeHeader } from './headers';
import { ModalStack } from './ModalStack';
import { noHeader, screenLayout, vertical } from './options';
import { SecureMessagingComposerStack } from './SecureMessagingComposerStack';

const titled = (key: 'billingAndPayment' | 'filters' | 'setAddress') => () => ({
  title: i18next.getFixedT(null, 'navigator-CardStack')(key),
});

const Cards = createStackNavigator({
  // Behind a sheet's status bar it is black.
  layout: ({ state, children }) => {
    const { name } = state.routes[state.index];
    const isFullScreen = state.index === 0 || (isAndroid && name === 'SecureMessagingComposerStack');
    return (
      <>
        {!isFullScreen && <StatusBar barStyle="light-content" backgroundColor="transparent" />}
        {children}
      </>
    );
  },
  screenOptions: {
    presentation: 'modal',
    ...TransitionPresets.ModalPresentationIOS,
    cardOverlayEnabled: true,
    ...closeHeader,
  },
  screenLayout,
  screens: {
    ModalStack: { screen: ModalStack, options: noHeader },
    GeneralTutorialsStack: { screen: GeneralTutorialsStack, options: noHeader },
    AthenaBillingLearnMore: {
      screen: account.screen('AthenaBillingLearnMore'),
      options: titled('billingAndPayment'),
    },
    MoreServicesComing: booking.screen('MoreServicesComing'),
    ProviderFilter: { screen: booking.screen('ProviderFilter'), options: titled('filters') },
    SecureMessagingComposerStack: {
      screen: SecureMessagingComposerStack,
      options: isAndroid ? vertical : noHeader,
    },
    SetAddress: { screen: home.screen('SetAddress'), options: titled('setAddress') },
    TelehealthEligibilityFailed: telehealth.screen('TelehealthEligibilityFailed'),
    TelehealthInsurancePolicy: telehealth.screen('TelehealthInsurancePolicy'),
    TelehealthIntro: telehealth.screen('TelehealthIntro'),
    TelehealthProviderFilter: {
      screen: telehealth.screen('TelehealthProviderFilter'),
      options: { title: 'Filters' },
    },
    TelehealthProviderDetail: telehealth.screen('TelehealthProviderDetail'),
    TelehealthPaymentInfo: {
      screen: telehealth.screen('TelehealthPaymentInfo'),
      options: ({ route }) => ({ title: (route.params as Routes['TelehealthPaymentInfo']).title }),
    },
    TelehealthTermsOfUse: {
      screen: telehealth.screen('TelehealthTermsOfUse'),
      options: { title: 'Terms of Use' },
    },
    LanguageFilter: booking.screen('LanguageFilter'),
  },
});

jumpWithin(Cards);

const Navigator = Cards.with(({ Navigator }) => {
  const isLoaded = useSelector(selectors.appConfigIsLoadedSelector);
  const wasLaunched = useSelector(selectors.appAlreadyLaunchedSelector);
  // Chosen once: the tutorial navigates to the app itself, and signing out resets the store.
  const [first, setFirst] = useState<keyof CardRoutes>();
  if (!first && isLoaded) setFirst(wasLaunched ? 'ModalStack' : 'GeneralTutorialsStack');
  return first && <Navigator initialRouteName={first} />;
});

export const CardStack = Navigator.getComponent();
