import { getSpaceFromToken, useTheme } from '@wren/mobile-ui';
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { AppContextType, useApp } from '../contract';
import { useScrollAnimation } from './ScrollAnimation';

interface TitleContainerProps {
  children: ReactNode;
  horizontalSpacing?: boolean;
}

/** The block around the large title. Once it has scrolled away, the header shows the small one. */
export const TitleContainer = ({ children, horizontalSpacing = true }: TitleContainerProps) => {
  const { appContext } = useApp();
  const { spacing } = useTheme().theme;
  const { setScrollDistance } = useScrollAnimation();
  const paddingBottom = getSpaceFromToken(spacing['space-80']);

  return (
    <View
      onLayout={({ nativeEvent }) => setScrollDistance(nativeEvent.layout.height - paddingBottom)}
      style={{
        paddingTop: getSpaceFromToken(
          spacing[appContext === AppContextType.kestrel ? 'space-40' : 'space-120'],
        ),
        paddingBottom,
        paddingHorizontal: horizontalSpacing ? getSpaceFromToken(spacing['space-100']) : 0,
      }}
    >
      {children}
    </View>
  );
};
