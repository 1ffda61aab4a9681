import {
  CardStyleInterpolators,
  HeaderStyleInterpolators,
  type StackNavigationOptions,
  TransitionSpecs,
} from '@react-navigation/stack';
import { getSizeFromToken, themedStyles, useTheme, WuiIcon, WuiText } from '@wren/mobile-ui';
import { useCallback } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import { AppContextType, useApp } from '../contract';
import { getBackIcon } from '../pictures';
import { type BackNavigation, handleGoBack } from './handleGoBack';
import { useHeaderColor } from './headerColor';
import { stackHeader } from './screenLayout';

interface HeaderSettings {
  navigation: BackNavigation;
  backgroundColor: string;
  screenColor: string;
  customOptions?: StackNavigationOptions;
}

const HeaderBackButton = ({ navigation }: { navigation: BackNavigation }) => {
  const { appContext } = useApp();
  const styles = getStylesWithTheme(useTheme().theme);
  return (
    <Pressable
      role="button"
      aria-label="Back"
      onPress={() => handleGoBack(appContext, navigation)}
      style={styles.back}
    >
      <WuiIcon.Simple src={getBackIcon(appContext)} />
    </Pressable>
  );
};

/** Titles animate as on iOS; the buttons beside them don't. */
const headerStyleInterpolator: StackNavigationOptions['headerStyleInterpolator'] = transition => ({
  ...HeaderStyleInterpolators.forUIKit(transition),
  leftButtonStyle: undefined,
  leftLabelStyle: undefined,
  rightButtonStyle: { opacity: transition.current.progress },
});

const headerOptions =
  (titleStyle: 'wrenHeaderHeading' | 'kestrelHeaderHeading') =>
  ({ navigation, backgroundColor, screenColor, customOptions }: HeaderSettings): StackNavigationOptions => ({
    header: stackHeader,
    headerMode: 'float',
    headerTitleAlign: 'center',
    headerTitle: ({ children }) => (
      <WuiText role="heading" textStyleVariant={titleStyle} numberOfLines={1} text={children} />
    ),
    headerLeft: () => <HeaderBackButton navigation={navigation} />,
    headerBackButtonDisplayMode: 'minimal',
    headerStyle: { backgroundColor },
    cardStyle: { backgroundColor: screenColor },
    gestureDirection: 'horizontal',
    transitionSpec: { open: TransitionSpecs.TransitionIOSSpec, close: TransitionSpecs.TransitionIOSSpec },
    cardStyleInterpolator: CardStyleInterpolators.forHorizontalIOS,
    headerStyleInterpolator,
    ...customOptions,
  });

const HeaderOptionsWren = headerOptions('wrenHeaderHeading');
const HeaderOptionsKestrel = headerOptions('kestrelHeaderHeading');

const getHeaderOptions = (appContext: AppContextType, settings: HeaderSettings) =>
  appContext === AppContextType.wren ? HeaderOptionsWren(settings) : HeaderOptionsKestrel(settings);

/** The brand's header options, for stacks that override some of them. */
export const useHeaderOptions = () => {
  const { appContext } = useApp();
  const backgroundColor = useHeaderColor();
  const screenColor = useTheme().theme.colors['color-background-default'];
  const getScreenOptions = useCallback(
    (navigation: BackNavigation, customOptions?: StackNavigationOptions) =>
      getHeaderOptions(appContext, { navigation, backgroundColor, screenColor, customOptions }),
    [appContext, backgroundColor, screenColor],
  );
  return { getScreenOptions };
};

const getStylesWithTheme = themedStyles(({ size }) =>
  StyleSheet.create({
    back: {
      minWidth: 44,
      minHeight: 44,
      justifyContent: 'center',
      paddingHorizontal: getSizeFromToken(size['size-60']),
    },
  }),
);
