import { HeaderHeightContext } from '@react-navigation/elements';
import { useIsFocused, useRoute } from '@react-navigation/native';
import { type StackNavigationOptions, TransitionPresets } from '@react-navigation/stack';
import { ChunkFallbackContext, ScreenFocus, WriteScope } from '@wren/mobile-ui';
import { type ReactElement, use } from 'react';
import { StyleSheet, type ViewProps } from 'react-native';
import { ErrorBoundary } from '#/components/ErrorBoundary';
import { ScreenFallback } from './ScreenFallback';
import { useIsLeftBehind } from './useIsLeftBehind';

export const noHeader: StackNavigationOptions = { headerShown: false };

/** Slides up from the bottom; a downward swipe closes it. */
export const vertical: StackNavigationOptions = { ...TransitionPresets.ModalSlideFromBottomIOS, ...noHeader };

/** Wraps a screen or header so that only the focused route's elements are focusable. */
export const RouteFocus = (props: ViewProps) => (
  <ScreenFocus routeKey={useRoute().key} isInFront={useIsFocused()} {...props} />
);

interface ScreenLayoutProps {
  children: ReactElement;
  options: { headerTransparent?: boolean };
}

/** Adds padding for the header only where it overlays the screen. */
const ScreenFrame = ({ children, options }: ScreenLayoutProps) => {
  const headerHeight = use(HeaderHeightContext);
  if (useIsLeftBehind()) return null;

  return (
    <HeaderHeightContext value={options.headerTransparent ? headerHeight : 0}>
      <RouteFocus style={styles.screen}>
        <WriteScope>
          <ErrorBoundary>
            <ChunkFallbackContext value={ScreenFallback}>{children}</ChunkFallbackContext>
          </ErrorBoundary>
        </WriteScope>
      </RouteFocus>
    </HeaderHeightContext>
  );
};

export const screenLayout = (props: ScreenLayoutProps) => <ScreenFrame {...props} />;

// Without a `flexBasis` in points, a browser grows the card with its content and pushes the bottom bar off
// screen.
const styles = StyleSheet.create({ screen: { flexGrow: 1, flexShrink: 1, flexBasis: 0 } });
