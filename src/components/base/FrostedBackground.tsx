import { ImageBackground, type ImageBackgroundProps, StyleSheet } from 'react-native';
import { frostedBackground } from '#/asset/img/index.generated';

/** A frosted background that fills its parent. */
export const FrostedBackground = ({ style, ...rest }: Omit<ImageBackgroundProps, 'source'>) => (
  <ImageBackground {...rest} source={frostedBackground} style={[styles.ground, style]} />
);

const styles = StyleSheet.create({ ground: { width: '100%', height: '100%' } });
