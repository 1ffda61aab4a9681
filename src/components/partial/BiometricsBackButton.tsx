import { useBiometricUnlock } from '#/core/lock';
import { BackButtonHeader, type BackButtonHeaderProps } from './BackButtonHeader';

interface BiometricsBackButtonProps extends Omit<BackButtonHeaderProps, 'icon' | 'onPress'> {
  onPressBack: () => void;
  onPressClose: () => void;
}

/**
 * The header of the biometric sign-in. Shows a close button when the app launched locked into that screen.
 */
export const BiometricsBackButton = ({ onPressBack, onPressClose, ...rest }: BiometricsBackButtonProps) => {
  const { backButtonIcon, setBackButtonIcon } = useBiometricUnlock();

  const leave = () => {
    if (backButtonIcon === 'arrow-left') return onPressBack();
    onPressClose();
    setBackButtonIcon('arrow-left');
  };

  return <BackButtonHeader {...rest} icon={backButtonIcon} onPress={leave} />;
};
