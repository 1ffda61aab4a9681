import { getSizeFromToken, useTheme } from '@wren/mobile-ui';
import { View, type ViewProps } from 'react-native';

export const Divider = ({ style, ...props }: ViewProps) => {
  const { border, colors } = useTheme().theme;
  return (
    <View
      {...props}
      style={[
        {
          height: getSizeFromToken(border.width['border-width-05']),
          backgroundColor: colors['color-border-divider'],
        },
        style,
      ]}
    />
  );
};
