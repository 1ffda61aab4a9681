import { type StackNavigationOptions, TransitionPresets } from '@react-navigation/stack';
import { type ReactElement, Suspense } from 'react';
import { StyleSheet, View } from 'react-native';
import { Spinner } from '../components/base';

export const noHeader: StackNavigationOptions = { headerShown: false };

/** The screen rises from the bottom edge, and a pull downwards closes it. */
export const vertical: StackNavigationOptions = { ...TransitionPresets.ModalSlideFromBottomIOS, ...noHeader };

/** Most screens are read only when they open. */
export const screenLayout = ({ children }: { children: ReactElement }) => (
  <Suspense
    fallback={
      <View style={styles.waiting}>
        <Spinner />
      </View>
    }
  >
    {children}
  </Suspense>
);

const styles = StyleSheet.create({ waiting: { flex: 1, alignItems: 'center', justifyContent: 'center' } });
