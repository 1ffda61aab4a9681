/*
 * Offers one header in two forms with the same props, so that a screen can swap them freely. One
 * draws the header in place, while the other draws nothing and writes the title and buttons into
 * the navigation options. In both, a missing callback means no button.
 */
import { useNavigation } from '@react-navigation/native';
import type { StackNavigationOptions } from '@react-navigation/stack';
import { useLayoutEffect } from 'react';
import { HeaderBackButton, HeaderCloseButton, HeaderControl, HeaderDefault } from '../../chrome';
import { useApp } from '../../contract';
import { getBackIcon, getCloseIcon } from '../../pictures';

interface SchedulerHeaderProps {
  title: string;
  /** Without it the header has no back button. */
  onBack?: () => void;
  onClose?: () => void;
}

/** The header that the screen renders itself. */
export const ScreenHeader = ({ title, onBack, onClose }: SchedulerHeaderProps) => {
  return (
    <HeaderDefault
      title={title}
      isTitleFixed
      left={onBack ? <HeaderBackButton onBack={onBack} /> : null}
      right={onClose && <HeaderCloseButton onPress={onClose} />}
    />
  );
};

const ICON_SIZE = 18;

/** Sets the header options of the surrounding stack. */
export const StackHeader = ({ title, onBack, onClose }: SchedulerHeaderProps) => {
  const { appContext } = useApp();
  const navigation = useNavigation();

  // A layout effect sets the options before the screen is painted. It runs again when a callback
  // changes identity, so callers should keep theirs stable.
  useLayoutEffect(() => {
    // The options expect functions that render, hence the second arrow.
    const control = (name: string, icon: ReturnType<typeof getBackIcon>, onPress?: () => void) => () =>
      onPress && <HeaderControl name={name} icon={icon} size={ICON_SIZE} onPress={onPress} />;
    const options: StackNavigationOptions = {
      headerShown: true,
      title,
      headerLeft: control('Back', getBackIcon(appContext), onBack),
      headerRight: control('Close', getCloseIcon(appContext), onClose),
    };
    navigation.setOptions(options);
  }, [navigation, appContext, title, onBack, onClose]);

  return null;
};
