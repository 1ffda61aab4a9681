import { Banner, WuiIcon, WuiText } from '@wren/mobile-ui';
import { action } from '#/storybook/runtime';
import { kitStory, State } from './kitStory';
import { LONG_TEXT } from './samples';

kitStory('Banner', () => (
  <>
    <State name="Row, pressable">
      <Banner onPress={action('onPress')}>
        <WuiIcon.Simple src="alert-circle-outline" iconSize="size-24" />
        <WuiText text="Complete your visit forms" />
      </Banner>
    </State>
    <State name="Long text">
      <Banner>
        <WuiIcon.Simple src="alert-circle-outline" iconSize="size-24" />
        <WuiText text={LONG_TEXT} />
      </Banner>
    </State>
    <State name="Column, narrow gaps">
      <Banner flexDirection="column" spacing={4}>
        <WuiText text="Questions about your bill?" textVariant="font-heading-4" />
        <WuiText text="We are here to help." />
      </Banner>
    </State>
  </>
));
