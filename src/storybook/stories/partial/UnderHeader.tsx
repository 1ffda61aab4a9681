/*
 * Previews a header inside a real stack navigator that is independent of the surrounding
 * navigation. The initial state already holds two routes with index 1, so the given route opens on
 * top of Start without any navigation taking place, and its header receives genuine stack props.
 */
import { DefaultTheme, NavigationContainer, NavigationIndependentTree } from '@react-navigation/native';
import { createStackNavigator, type StackHeaderProps } from '@react-navigation/stack';
import type { ComponentType, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '#/components/base';
import { navigation } from '#/components/theme';

const Stack = createStackNavigator();
const Start = () => <Text style={styles.screen}>The screen below</Text>;

interface UnderHeaderProps {
  /**
   * Also the container's key. initialState is read only on mount, so a new route remounts the
   * container, whereas new params under the same route don't reach the screen.
   */
  route: string;
  params?: object;
  component?: ComponentType;
  header: (props: StackHeaderProps) => ReactNode;
}

/** Renders the header on a stack's second screen, so that it has a back button. */
export const UnderHeader = ({ route, params, component = Start, header }: UnderHeaderProps) => (
  <View style={styles.preview}>
    <NavigationIndependentTree>
      <NavigationContainer
        key={route}
        theme={{ ...DefaultTheme, ...navigation }}
        initialState={{ index: 1, routes: [{ name: 'Start' }, { name: route, params }] }}
      >
        <Stack.Navigator>
          <Stack.Screen name="Start" component={Start} options={{ headerShown: false }} />
          <Stack.Screen name={route} component={component} options={{ header }} />
        </Stack.Navigator>
      </NavigationContainer>
    </NavigationIndependentTree>
  </View>
);

const styles = StyleSheet.create({
  // Extends to the preview's edges, as on a screen.
  preview: { flex: 1, alignSelf: 'stretch', minHeight: 400, margin: -24 },
  screen: { padding: 24 },
});
