import LottieView, { type AnimationObject } from 'lottie-react-native';
import { StyleSheet } from 'react-native';
import type { AnimationLottieProps } from './AnimationLottie.types';

/** Plays an animation once, on mount. */
export const AnimationLottie = ({ source, onAnimationFinish }: AnimationLottieProps) => (
  <LottieView
    autoPlay
    loop={false}
    source={source as AnimationObject}
    onAnimationFinish={isCancelled => !isCancelled && onAnimationFinish?.()}
    style={styles.animation}
  />
);

const styles = StyleSheet.create({ animation: { width: '100%', height: '100%' } });
