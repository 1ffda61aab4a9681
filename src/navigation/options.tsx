import { HeaderHeightContext } from '@react-navigation/elements';
import { useIsFocused } from '@react-navigation/native';
import { type StackNavigationOptions, TransitionPresets } from '@react-navigation/stack';
import { type ReactElement, Suspense, use } from 'react';
import { StyleSheet, View } from 'react-native';
import { Spinner } from '../components/base';
import { hidden } from '../components/base/hidden';
import { ErrorBoundary } from '../components/ErrorBoundary';

export const noHeader: StackNavigationOptions = { headerShown: false };

/** The screen rises from the bottom edge, and a pull downwards closes it. */
export const vertical: StackNavigationOptions = { ...TransitionPresets.ModalSlideFromBottomIOS, ...noHeader };

interface ScreenLayoutProps {
  children: ReactElement;
  options: { headerTransparent?: boolean };
}

/**
 * Most screens are read only when they open. They leave room for a header only where it lies over them. The keys
 * of a browser reach the screen in front and none that lies beneath or in another tab.
 */
const ScreenFrame = ({ children, options }: ScreenLayoutProps) => {
  const headerHeight = use(HeaderHeightContext);

  return (
    <HeaderHeightContext value={options.headerTransparent ? headerHeight : 0}>
      <View {...hidden(!useIsFocused())} style={styles.screen}>
        <ErrorBoundary>
          <Suspense
            fallback={
              <View style={styles.waiting}>
                <Spinner />
              </View>
            }
          >
            {children}
          </Suspense>
        </ErrorBoundary>
      </View>
    </HeaderHeightContext>
  );
};

export const screenLayout = (props: ScreenLayoutProps) => <ScreenFrame {...props} />;

const styles = StyleSheet.create({
  screen: { flex: 1 },
  waiting: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
