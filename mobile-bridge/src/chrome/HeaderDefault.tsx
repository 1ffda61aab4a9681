import { getSpaceFromToken, useTheme, WuiText } from '@wren/mobile-ui';
import { type ReactNode, useState } from 'react';
import { Animated, type LayoutChangeEvent, StyleSheet, View } from 'react-native';
import { AppContextType, useApp } from '../contract';
import { HeaderBackButton } from './HeaderBackButton';
import { useHeaderColor } from './headerColor';
import { useScrollAnimation } from './ScrollAnimation';

const WREN_HEADER_HEIGHT = 44;
const KESTREL_HEADER_HEIGHT = 56;
/** The title fades in over the last points of the scroll distance. */
const FADE_LENGTH = 5;

interface HeaderDefaultProps {
  title: string;
  /** For a screen without a large title. */
  isTitleFixed?: boolean;
  /** Defaults to the back button; `null` for none. */
  left?: ReactNode;
  right?: ReactNode;
}

export const useHeaderHeight = () =>
  useApp().appContext === AppContextType.kestrel ? KESTREL_HEADER_HEIGHT : WREN_HEADER_HEIGHT;

const useMeasuredWidth = () => {
  const [width, setWidth] = useState(0);
  return [width, ({ nativeEvent }: LayoutChangeEvent) => setWidth(nativeEvent.layout.width)] as const;
};

/** A screen's header bar. Its small title appears once the large title has scrolled under it. */
export const HeaderDefault = ({
  title,
  isTitleFixed = false,
  left = <HeaderBackButton />,
  right,
}: HeaderDefaultProps) => {
  const height = useHeaderHeight();
  const { theme } = useTheme();
  const backgroundColor = useHeaderColor();
  const { scrollOffsetY, scrollDistance } = useScrollAnimation();
  const [leftWidth, measureLeft] = useMeasuredWidth();
  const [rightWidth, measureRight] = useMeasuredWidth();

  const fadingIn =
    scrollDistance > 0
      ? scrollOffsetY.interpolate({
          inputRange: [scrollDistance - FADE_LENGTH, scrollDistance],
          outputRange: [0, 1],
          extrapolate: 'clamp',
        })
      : 0;
  // Equal space on both sides keeps the title centred.
  const room = (left ? leftWidth : 0) - (right ? rightWidth : 0);

  return (
    <View style={[styles.bar, { height, backgroundColor }]}>
      {left && (
        <View style={styles.side} onLayout={measureLeft}>
          {left}
        </View>
      )}
      <View
        style={[
          styles.middle,
          {
            paddingHorizontal: getSpaceFromToken(theme.spacing['space-100']),
            marginRight: Math.max(0, room),
            marginLeft: Math.max(0, -room),
          },
        ]}
      >
        {/* A screen reader reads the large title. */}
        <Animated.View
          aria-hidden={!isTitleFixed}
          style={{ maxWidth: '100%', opacity: isTitleFixed ? 1 : fadingIn }}
        >
          <WuiText
            role={isTitleFixed ? 'heading' : undefined}
            text={title}
            textVariant="font-subheading-1"
            numberOfLines={1}
            ellipsizeMode="tail"
            allowFontScaling={false}
          />
        </Animated.View>
      </View>
      {right && (
        <View style={styles.side} onLayout={measureRight}>
          {right}
        </View>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  side: { flexDirection: 'row', height: '100%' },
  middle: { flex: 1, height: '100%', alignItems: 'center', justifyContent: 'center' },
});
