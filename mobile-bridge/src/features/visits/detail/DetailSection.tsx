import { getSpaceFromToken, useTheme, WuiText } from '@wren/mobile-ui';
import type { ReactNode } from 'react';
import { View } from 'react-native';

/** One block of a visit's screen. */
export const DetailSection = ({ title, children }: { title?: string; children: ReactNode }) => {
  const { spacing } = useTheme().theme;
  return (
    <View
      style={{
        paddingHorizontal: getSpaceFromToken(spacing['space-100']),
        paddingVertical: getSpaceFromToken(spacing['space-80']),
        gap: getSpaceFromToken(spacing['space-60']),
      }}
    >
      {title && <WuiText role="heading" text={title} textVariant="font-heading-4" />}
      {children}
    </View>
  );
};
