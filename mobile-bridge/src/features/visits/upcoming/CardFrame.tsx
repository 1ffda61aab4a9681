import { getBorderRadiusFromToken, getSpaceFromToken, useTheme } from '@wren/mobile-ui';
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { AppContextType, useApp } from '../../../contract';

/** A card of the home screen in the brand's look. */
export const CardFrame = ({ children }: { children: ReactNode }) => {
  const { appContext } = useApp();
  const { border, colors, spacing } = useTheme().theme;
  const look =
    appContext === AppContextType.kestrel
      ? {
          backgroundColor: colors['color-background-surface-default'],
          borderColor: colors['color-border-secondary-default'],
          borderWidth: 1,
        }
      : { backgroundColor: colors['color-background-fill-info-default'] };
  return (
    <View
      style={{
        ...look,
        padding: getSpaceFromToken(spacing['space-80']),
        gap: getSpaceFromToken(spacing['space-60']),
        borderRadius: getBorderRadiusFromToken(border.radius['border-radius-60']),
      }}
    >
      {children}
    </View>
  );
};
