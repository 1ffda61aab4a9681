import { getSpaceFromToken, useTheme, WuiText } from '@wren/mobile-ui';
import type { ReactNode } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { useHeaderColor, useHeaderHeight } from '../../../chrome';
import { useScrollAnimation } from '../../../chrome/ScrollAnimation';
import { AppContextType, useApp } from '../../../contract';

const FADE_OFFSETS = [10, 13];

/** A large left-aligned title that collapses into a small centred one on scroll. */
export const HeaderSingleLine = ({ title, right }: { title: string; right?: ReactNode }) => {
  const isKestrel = useApp().appContext === AppContextType.kestrel;
  const { colors, spacing, text } = useTheme().theme;
  const { scrollOffsetY } = useScrollAnimation();
  const fading = (outputRange: number[]) => ({
    opacity: scrollOffsetY.interpolate({ inputRange: FADE_OFFSETS, outputRange, extrapolate: 'clamp' }),
  });
  const color = colors[isKestrel ? 'color-text-brand-default' : 'color-text-default'];
  const { fontSize, fontLineHeight: lineHeight } = text['font-heading-1'];
  const titleProps = {
    text: title,
    textVariant: 'font-subheading-1',
    numberOfLines: 1,
    allowFontScaling: false,
  } as const;

  return (
    <View
      style={[
        styles.bar,
        {
          height: useHeaderHeight(),
          paddingLeft: getSpaceFromToken(spacing['space-100']),
          paddingRight: getSpaceFromToken(spacing['space-60']),
          backgroundColor: useHeaderColor(),
        },
      ]}
    >
      <Animated.View aria-hidden style={[StyleSheet.absoluteFill, styles.centred, fading([0, 1])]}>
        <WuiText {...titleProps} style={{ color }} />
      </Animated.View>
      <Animated.View style={[styles.large, fading([1, 0])]}>
        <WuiText role="heading" {...titleProps} style={{ color, fontSize, lineHeight }} />
      </Animated.View>
      {right}
    </View>
  );
};

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center' },
  centred: { alignItems: 'center', justifyContent: 'center' },
  large: { flex: 1 },
});
