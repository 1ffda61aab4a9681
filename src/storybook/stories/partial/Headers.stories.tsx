import { NavigationContainer, NavigationIndependentTree } from '@react-navigation/native';
import { createStackNavigator, type StackHeaderProps } from '@react-navigation/stack';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '../../../components/base';
import { AddressHeader, BiometricsBackButton, ProgressBarHeader } from '../../../components/partial';
import { action, choice, number, storiesOf } from '../../runtime';

const Stack = createStackNavigator();
const Screen = () => <Text style={styles.screen}>The screen below</Text>;

const routes = [
  'TelehealthProviders',
  'UrgentCareFacilities',
  'TelehealthPharmacySearch',
  'Appointments',
  'UrgentCareFacility',
  'Elsewhere',
];

/** A stack whose second screen shows the header, so that there is a way back. */
const UnderHeader = ({
  route,
  header,
}: {
  route: string;
  header: (props: StackHeaderProps) => ReactNode;
}) => (
  <View style={styles.preview}>
    <NavigationIndependentTree>
      <NavigationContainer
        key={route}
        initialState={{ index: 1, routes: [{ name: 'Start' }, { name: route }] }}
      >
        <Stack.Navigator screenOptions={{ header }}>
          <Stack.Screen name="Start" component={Screen} />
          <Stack.Screen name={route} component={Screen} />
        </Stack.Navigator>
      </NavigationContainer>
    </NavigationIndependentTree>
  </View>
);

storiesOf('Partial')
  .add('AddressHeader', () => (
    <UnderHeader
      route={choice('Route', routes, 'TelehealthProviders')}
      header={props => <AddressHeader {...props} />}
    />
  ))
  .add('BiometricsBackButton', () => (
    <UnderHeader
      route="Biometrics"
      header={props => (
        <BiometricsBackButton
          {...props}
          title="Sign in"
          onPressBack={action('onPressBack')}
          onPressClose={action('onPressClose')}
        />
      )}
    />
  ))
  .add('ProgressBarHeader', () => {
    const screensCompleted = number('Screens Completed', 3);
    return (
      <UnderHeader
        route="Step"
        header={props => (
          <ProgressBarHeader
            {...props}
            screensCompleted={screensCompleted}
            screenCount={5}
            clearProcess={action('clearProcess')}
          />
        )}
      />
    );
  });

const styles = StyleSheet.create({
  preview: { flex: 1, alignSelf: 'stretch', minHeight: 400 },
  screen: { padding: 24 },
});
