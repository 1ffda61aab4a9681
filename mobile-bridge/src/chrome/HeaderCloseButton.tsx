import { StackActions, useNavigation } from '@react-navigation/native';
import { useApp } from '../contract';
import { getCloseIcon } from '../pictures';
import { HeaderControl } from './HeaderControl';

interface HeaderCloseButtonProps {
  /** A route of the same stack to return to. */
  goToScreen?: string;
  onPress?: () => void;
  testID?: string;
}

export const HeaderCloseButton = ({ goToScreen, onPress, testID }: HeaderCloseButtonProps) => {
  const navigation = useNavigation();
  const icon = getCloseIcon(useApp().appContext);

  const close = () => {
    onPress?.();
    if (goToScreen) navigation.dispatch(StackActions.popTo(goToScreen, undefined, { merge: true }));
  };

  return <HeaderControl name="Close" icon={icon} size={24} testID={testID} onPress={close} />;
};
