import { HeaderShownContext } from '@react-navigation/elements';
import { useBottomInset } from '@wren/mobile-ui';
import { type Ref, use } from 'react';
import { ScrollView, type ScrollViewProps, StyleSheet } from 'react-native';
import { type Edge, SafeAreaView } from 'react-native-safe-area-context';
import { colors, spacing } from '#/components/theme';
import { isIos } from '#/core/platform';
import { useHeaderHeight } from '#/core/useHeaderHeight';

export interface RootViewProps extends ScrollViewProps {
  scrollable?: boolean;
  /** The safe-area edges to inset. */
  edges?: readonly Edge[];
  ref?: Ref<ScrollView>;
}

/** The root view of a screen. Its content starts below the header. */
export const RootView = ({ children, scrollable = true, edges, style, ...rest }: RootViewProps) => {
  const headerHeight = useHeaderHeight();
  const isBelowHeader = use(HeaderShownContext);
  const safeEdges = edges ?? (isBelowHeader ? ['left', 'right'] : ['left', 'right', 'top']);
  const paddingBottom = Math.max(spacing.gutter, useBottomInset());
  // Only on iOS does the header overlay the screen.
  const coveredHeight = isIos ? headerHeight : 0;
  const content = [styles.content, { paddingTop: spacing.gutter + coveredHeight }];

  if (!scrollable) {
    return (
      <SafeAreaView edges={safeEdges} style={[styles.root, content]}>
        {children}
      </SafeAreaView>
    );
  }
  return (
    <SafeAreaView edges={safeEdges} style={styles.root}>
      <ScrollView
        showsVerticalScrollIndicator={false}
        style={[styles.root, style]}
        contentContainerStyle={[styles.filling, content, { paddingBottom }]}
        {...rest}
      >
        {children}
      </ScrollView>
    </SafeAreaView>
  );
};

const styles = StyleSheet.create({
  // Shrinks to leave room for a button bar below.
  root: {
    flexGrow: 1,
    flexShrink: 1,
    width: '100%',
    height: '100%',
    backgroundColor: colors.backgroundPrimary,
  },
  content: { padding: spacing.gutter },
  filling: { minHeight: '100%' },
});
