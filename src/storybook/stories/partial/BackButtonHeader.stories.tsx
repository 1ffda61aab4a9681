/*
 * Shows BackButtonHeader as the header of a real stack navigator with a single screen, so that it
 * receives genuine navigation props. The controls pick the icon, and choose the title and
 * accessory by name from two lookup tables. The independent tree keeps this navigation container
 * apart from one that may surround the story.
 */
import { DefaultTheme, NavigationContainer, NavigationIndependentTree } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { StyleSheet, View } from 'react-native';
import { Button, Flex, Icon, Text } from '#/components/base';
import { supportedIcons } from '#/components/base/Icon';
import { BackButtonHeader, type HeaderProps } from '#/components/partial/BackButtonHeader';
import { navigation } from '#/components/theme';
import { choice, storiesOf } from '#/storybook/runtime';

const icons = supportedIcons.sort();
const Stack = createStackNavigator();

/**
 * The keys are the options of the title control and the values are what the header gets; none
 * stands for no title at all.
 */
const titles = {
  none: undefined,
  string: 'Hello, cool world',
  jsx: (
    <Flex alignItems="center">
      <Text variant="body1Bold">The top</Text>
      <Text variant="body2" color="textSecondary">
        The bottom
      </Text>
    </Flex>
  ),
};

const accessories = {
  none: undefined,
  link: <Button variant="text" title="Tap me!" />,
  icon: <Icon name="award" />,
};

/**
 * Object.keys is typed as string[], so the cast restores the key names and lets a chosen name
 * index its table.
 */
const namesOf = <Name extends string>(choices: Record<Name, unknown>) => Object.keys(choices) as Name[];

/**
 * The navigator's props are spread last, so they win over a control that sets a prop of the same
 * name.
 */
const Header = (props: HeaderProps) => (
  <BackButtonHeader
    icon={choice('icon', icons, 'arrow-left')}
    title={titles[choice('title', namesOf(titles), 'string')]}
    accessoryView={accessories[choice('accessoryView', namesOf(accessories), 'none')]}
    {...props}
  />
);

const RootScreen = () => <Text>Hey there</Text>;

storiesOf('Partial').add('BackButtonHeader', () => (
  <View style={styles.preview}>
    <NavigationIndependentTree>
      <NavigationContainer theme={{ ...DefaultTheme, ...navigation }}>
        <Stack.Navigator screenOptions={{ header: props => <Header {...props} /> }}>
          <Stack.Screen name="Root" component={RootScreen} />
        </Stack.Navigator>
      </NavigationContainer>
    </NavigationIndependentTree>
  </View>
));

/**
 * The minimum height gives the navigator room even where the surrounding layout offers no height
 * to fill.
 */
const styles = StyleSheet.create({ preview: { flex: 1, alignSelf: 'stretch', minHeight: 400, margin: -24 } });
