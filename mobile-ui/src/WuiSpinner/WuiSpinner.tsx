import { ActivityIndicator, type StyleProp, View, type ViewStyle } from 'react-native';
import { useTheme } from '../theme';

interface WuiSpinnerProps {
  size?: 'small' | 'large';
  containerStyle?: StyleProp<ViewStyle>;
}

export const WuiSpinner = ({ size = 'large', containerStyle }: WuiSpinnerProps) => {
  const { theme } = useTheme();

  return (
    <View style={containerStyle}>
      <ActivityIndicator
        size={size}
        aria-label="Loading"
        color={theme.primitives['--color-kestrel-action-blue-70']}
      />
    </View>
  );
};
