import { nativeDriver } from '@wren/mobile-ui';
import { type Ref, useEffect, useRef } from 'react';
import { useTranslation } from 'react-i18next';
import { Animated, Easing, StyleSheet, View, type ViewProps } from 'react-native';
import { spinner } from '#/asset/img/index.generated';
import { type Color, colors } from '#/components/theme';

interface SpinnerProps extends ViewProps {
  size?: number;
  tintColor?: Color;
  ref?: Ref<View>;
}

export const Spinner = ({ size = 24, tintColor = 'brandPrimary', style, ...rest }: SpinnerProps) => {
  const { t } = useTranslation('base-Spinner');
  const turn = useRef(new Animated.Value(0)).current;

  useEffect(() => {
    const turning = Animated.loop(
      Animated.timing(turn, {
        toValue: 1,
        duration: 1000,
        easing: Easing.linear,
        isInteraction: false,
        useNativeDriver: nativeDriver,
      }),
    );
    turning.start();
    return () => turning.stop();
  }, [turn]);

  const rotate = turn.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '360deg'] });

  return (
    <View accessible role="progressbar" aria-label={t('loading')} style={[styles.clipped, style]} {...rest}>
      <Animated.Image
        source={spinner}
        tintColor={colors[tintColor]}
        style={{ width: size, height: size, transform: [{ rotate }] }}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  // In a browser the rotating image's corners would make a dialog around it show a scrollbar.
  clipped: { overflow: 'hidden' },
});
