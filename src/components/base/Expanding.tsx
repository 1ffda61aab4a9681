import { hidden } from '@wren/mobile-ui';
import { type ReactNode, type Ref, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { useMotion } from './useMotion';

interface ExpandingProps {
  /** The visible fraction of the content, from 0 to 1. */
  share: number;
  duration: number;
  children: ReactNode;
  ref?: Ref<View>;
}

/** Clips its content to a fraction of its height, and animates when that changes. */
export const Expanding = ({ share, duration, children, ref }: ExpandingProps) => {
  const [fullHeight, setFullHeight] = useState(0);
  const height = useMotion(fullHeight * share, { duration, useNativeDriver: false });

  return (
    <Animated.View ref={ref} {...hidden(share === 0)} style={[styles.window, { height }]}>
      <View onLayout={({ nativeEvent }) => setFullHeight(nativeEvent.layout.height)} style={styles.content}>
        {children}
      </View>
    </Animated.View>
  );
};

const styles = StyleSheet.create({
  window: { overflow: 'hidden' },
  // On phones content in the flow would be no higher than its window.
  content: { position: 'absolute', left: 0, right: 0 },
});
