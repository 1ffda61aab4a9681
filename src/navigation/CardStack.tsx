import { createStackNavigator, TransitionPresets } from '@react-navigation/stack';
import i18next from 'i18next';
import { useState } from 'react';
import { useSelector } from 'react-redux';
import { type CardRoutes, jumpWithin, type Routes } from '../core/routing';
import { selectors } from '../core/store/appConfig';
import * as screens from '../screens';
import { GeneralTutorialsStack } from './GeneralTutorialsStack';
import { closeHeader } from './headers';
import { ModalStack } from './ModalStack';
import { noHeader, screenLayout } from './options';

const titled = (key: 'billingAndPayment' | 'filters' | 'setAddress') => () => ({
  title: i18next.getFixedT(null, 'navigator-CardStack')(key),
});

const Cards = createStackNavigator({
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
    AthenaBillingLearnMore: { screen: screens.AthenaBillingLearnMore, options: titled('billingAndPayment') },
    MoreServicesComing: screens.MoreServicesComing,
    ProviderFilter: { screen: screens.ProviderFilter, options: titled('filters') },
    SecureMessagingComposerStack: { screen: screens.SecureMessagingComposerStack, options: noHeader },
    SetAddress: { screen: screens.SetAddress, options: titled('setAddress') },
    TelehealthEligibilityFailed: screens.TelehealthEligibilityFailed,
    TelehealthInsurancePolicy: screens.TelehealthInsurancePolicy,
    TelehealthIntro: screens.TelehealthIntro,
    TelehealthProviderFilter: { screen: screens.TelehealthProviderFilter, options: { title: 'Filters' } },
    TelehealthProviderDetail: screens.TelehealthProviderDetail,
    TelehealthPaymentInfo: {
      screen: screens.TelehealthPaymentInfo,
      options: ({ route }) => ({ title: (route.params as Routes['TelehealthPaymentInfo']).title }),
    },
    TelehealthTermsOfUse: { screen: screens.TelehealthTermsOfUse, options: { title: 'Terms of Use' } },
    LanguageFilter: screens.LanguageFilter,
  },
});

jumpWithin(Cards);

const Navigator = Cards.with(({ Navigator }) => {
  const isLoaded = useSelector(selectors.appConfigIsLoadedSelector);
  const wasLaunched = useSelector(selectors.appAlreadyLaunchedSelector);
  // Chosen once: the tutorial itself opens the app, and signing out empties the store.
  const [first, setFirst] = useState<keyof CardRoutes>();
  if (!first && isLoaded) setFirst(wasLaunched ? 'ModalStack' : 'GeneralTutorialsStack');
  return first && <Navigator initialRouteName={first} />;
});

export const CardStack = Navigator.getComponent();
