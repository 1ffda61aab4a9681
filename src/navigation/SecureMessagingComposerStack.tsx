import { createStackNavigator, TransitionPresets } from '@react-navigation/stack';
import i18next from 'i18next';
import type { GlyphName } from '#/components/base/Icon';
import { BackButtonHeader } from '#/components/partial/BackButtonHeader';
import { isAndroid } from '#/core/platform';
import { mailbox } from '#/screens';
import { aboveScreen } from './headers';
import { noHeader, screenLayout } from './options';

/** Only on Android does the composer extend under the status bar. */
const edges = isAndroid ? (['top', 'right', 'left'] as const) : (['right', 'left'] as const);

const header = (key: 'chooseAProvider' | 'selectTopic', icon?: GlyphName) => () => ({
  ...aboveScreen(props => <BackButtonHeader {...props} icon={icon} edges={edges} />),
  title: i18next.getFixedT(null, 'navigator-SecureMessagingComposerStack')(key),
});

/** The caller prepares the draft and picks the initial screen. */
export const SecureMessagingComposerStack = createStackNavigator({
  screenOptions: { ...TransitionPresets.SlideFromRightIOS, headerMode: 'screen' },
  screenLayout,
  screens: {
    Editor: { screen: mailbox.screen('Editor'), options: noHeader },
    Provider: { screen: mailbox.screen('Provider'), options: header('chooseAProvider', 'x') },
    Topic: { screen: mailbox.screen('Topic'), options: header('selectTopic') },
  },
});
