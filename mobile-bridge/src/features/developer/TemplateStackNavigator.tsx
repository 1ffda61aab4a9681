import { createStackNavigator } from '@react-navigation/stack';
import { WuiText } from '@wren/mobile-ui';
import { DefaultStackNavigator } from '../../chrome';
import { useApp } from '../../contract';

/** A minimal template screen: the brand and a kit text. */
const HelloWorld = () => {
  const { appContext } = useApp();
  return (
    <>
      <WuiText text={`Hello ${appContext} Template`} />
      <WuiText text="Hello WuiText" textVariant="font-heading-1" />
    </>
  );
};

const { Screen } = createStackNavigator();

export const TemplateStackNavigator = () => (
  <DefaultStackNavigator>
    <Screen name="HelloWorld" component={HelloWorld} options={{ title: 'HelloWorld' }} />
  </DefaultStackNavigator>
);
