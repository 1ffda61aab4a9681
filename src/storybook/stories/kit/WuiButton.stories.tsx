import { WuiButton } from '@wren/mobile-ui';
import { View } from 'react-native';
import { action, text } from '#/storybook/runtime';
import { kitStory, State } from './kitStory';
import { LONG_TEXT } from './samples';

const variants = ['primary', 'secondary', 'tertiary', 'link', 'inversed', 'transparent', 'critical'] as const;

const Variant = ({ variant, label }: { variant: (typeof variants)[number]; label: string }) => (
  <State name={variant}>
    <View style={{ gap: 8 }}>
      <WuiButton buttonVariant={variant} text={label} onPress={action('onPress')} />
      <View style={{ flexDirection: 'row', gap: 8 }}>
        <View style={{ flex: 1 }}>
          <WuiButton buttonVariant={variant} buttonSize="medium" text="Disabled" isDisabled />
        </View>
        <View style={{ flex: 1 }}>
          <WuiButton buttonVariant={variant} buttonSize="medium" text="Sending" isOnPressLoadingEnabled />
        </View>
      </View>
    </View>
  </State>
);

kitStory('WuiButton', () => {
  const label = text('Text', 'Book a visit');
  return (
    <>
      {variants.map(variant => (
        <Variant key={variant} variant={variant} label={label} />
      ))}
      <State name="small, medium, large">
        <View style={{ gap: 8, alignItems: 'flex-start' }}>
          <WuiButton buttonSize="small" text={label} />
          <WuiButton buttonSize="medium" text={label} />
          <WuiButton buttonSize="large" text={label} />
        </View>
      </State>
      <State name="Icon">
        <WuiButton
          buttonVariant="secondary"
          buttonSize="medium"
          text="Get directions"
          leftIconProps={{ src: 'alert-circle-outline', iconSize: 'size-20' }}
          isDirectionButton
          mapViewTitle="Scottsdale"
          mapViewAddr="10101 E Bell Road, Scottsdale, AZ"
        />
      </State>
      <State name="Long text">
        <WuiButton text={LONG_TEXT} />
      </State>
    </>
  );
});
