/*
 * Builds the stories of the kit components. kitStory registers a story under Kit, reads its brand
 * and text size controls on each render, and wraps what draw returns in the theme, a themed
 * background and a toast provider. State puts a caption above one variant, so that a story can
 * stack several.
 */
import { ThemeProvider, useTheme, WuiText, WuiToastProvider } from '@wren/mobile-ui';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { choice, storiesOf } from '#/storybook/runtime';
import { useTextScale } from './useTextScale';

const kit = storiesOf('Kit');

/**
 * A component of its own because useTheme has to run below the ThemeProvider that kitStory
 * renders.
 */
const Frame = ({ textScale, children }: { textScale: number; children: ReactNode }) => {
  const { theme } = useTheme();
  // On the web a scale of 1.33 sets the root font size to 133%; on a phone the call does nothing.
  useTextScale(textScale);
  return (
    <View style={[styles.frame, { backgroundColor: theme.colors['color-background-default'] }]}>
      <WuiToastProvider>{children}</WuiToastProvider>
    </View>
  );
};

/** A story of a kit component, rendered in the brand and text size that its controls choose. */
export const kitStory = (name: string, draw: () => ReactNode) =>
  kit.add(name, () => (
    <ThemeProvider theme={choice('Brand', ['kestrel', 'wren'], 'kestrel')}>
      <Frame textScale={choice('Text scale', [1, 1.33], 1)}>{draw()}</Frame>
    </ThemeProvider>
  ));

/** One labelled state of a component. */
export const State = ({ name, children }: { name: string; children: ReactNode }) => (
  <View style={styles.state}>
    <WuiText text={name} textVariant="font-caption" style={styles.caption} />
    {children}
  </View>
);

const styles = StyleSheet.create({
  frame: { alignSelf: 'stretch', flexGrow: 1, margin: -24, padding: 20 },
  state: { marginBottom: 24 },
  caption: { marginBottom: 6, color: '#6B6B6B' },
});
