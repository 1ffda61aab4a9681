import { createStackNavigator } from '@react-navigation/stack';
import type { ComponentProps } from 'react';
import { useHeaderOptions } from './headerOptions';
import { screenLayout } from './screenLayout';

const Stack = createStackNavigator();

/** A feature's stack navigator, with the brand's header. Its children are the screens. */
export const DefaultStackNavigator = (props: Partial<ComponentProps<typeof Stack.Navigator>>) => {
  const { getScreenOptions } = useHeaderOptions();
  return (
    <Stack.Navigator
      screenOptions={({ navigation }) => getScreenOptions(navigation)}
      screenLayout={screenLayout}
      {...props}
    >
      {props.children}
    </Stack.Navigator>
  );
};
