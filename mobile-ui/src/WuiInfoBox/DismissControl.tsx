import { Pressable } from 'react-native';
import { InfoClose } from '../assets/png/index.generated';
import { useTheme } from '../theme';
import { touchSquare } from '../touchArea';
import WuiIcon from '../WuiIcon';

const CROSS_SIZE = 12;

export const DismissControl = ({ onDismiss }: { onDismiss?: () => void }) => {
  const { theme } = useTheme();

  return (
    <Pressable
      testID="dismiss"
      role="button"
      aria-label="Dismiss"
      onPress={onDismiss}
      style={touchSquare(CROSS_SIZE)}
    >
      <WuiIcon.Simple src={InfoClose} iconSize="size-12" color={theme.colors['color-icon-default']} />
    </Pressable>
  );
};
