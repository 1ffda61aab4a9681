/*
 * Loads the stories for their side effect and shows the gallery with each one wrapped in a scroll
 * view. `decorator` is left out of the accepted props, so callers can't replace that wrapper.
 */
import type { ComponentProps, PropsWithChildren } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { Gallery } from './runtime/Gallery';
import './stories';

const StoryWrapper = ({ children }: PropsWithChildren) => (
  <ScrollView
    tabIndex={0}
    keyboardDismissMode="on-drag"
    showsVerticalScrollIndicator={false}
    contentContainerStyle={styles.story}
  >
    {children}
  </ScrollView>
);

/** The gallery with all of the app's stories. */
export const StorybookRoot = (props: Omit<ComponentProps<typeof Gallery>, 'decorator'>) => (
  <Gallery {...props} decorator={StoryWrapper} />
);

/**
 * Growing to the full height centres a short story, while a taller one scrolls.
 */
const styles = StyleSheet.create({
  story: { flexGrow: 1, minHeight: '100%', alignItems: 'center', justifyContent: 'center', padding: 24 },
});
