import { HeaderHeightContext } from '@react-navigation/elements';
import { type StackNavigationOptions, TransitionPresets } from '@react-navigation/stack';
import { type ReactElement, Suspense, use } from 'react';
import { StyleSheet, View } from 'react-native';
import { Spinner } from '../components/base';

export const noHeader: StackNavigationOptions = { headerShown: false };

/** The screen rises from the bottom edge, and a pull downwards closes it. */
export const vertical: StackNavigationOptions = { ...TransitionPresets.ModalSlideFromBottomIOS, ...noHeader };

interface ScreenLayoutProps {
  children: ReactElement;
  options: { headerTransparent?: boolean };
}

/** Most screens are read only when they open. They leave room for a header only where it lies over them. */
const ScreenFrame = ({ children, options }: ScreenLayoutProps) => {
  const headerHeight = use(HeaderHeightContext);

  return (
    <HeaderHeightContext value={options.headerTransparent ? headerHeight : 0}>
      <Suspense
        fallback={
          <View style={styles.waiting}>
            <Spinner />
          </View>
        }
      >
        {children}
      </Suspense>
    </HeaderHeightContext>
  );
};

export const screenLayout = (props: ScreenLayoutProps) => <ScreenFrame {...props} />;

const styles = StyleSheet.create({ waiting: { flex: 1, alignItems: 'center', justifyContent: 'center' } });
