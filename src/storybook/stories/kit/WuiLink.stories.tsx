import { WuiLink } from '@wren/mobile-ui';
import { action } from '#/storybook/runtime';
import { kitStory, State } from './kitStory';
import { LONG_TEXT } from './samples';

const icon = { src: 'alert-circle-outline', iconSize: 'size-16' } as const;

kitStory('WuiLink', () => (
  <>
    <State name="Plain">
      <WuiLink text="View full summary" onPress={action('onPress')} />
    </State>
    <State name="Icons">
      <WuiLink text="View full summary" leftIconProps={icon} rightIconProps={icon} />
    </State>
    <State name="Long text">
      <WuiLink text={LONG_TEXT} rightIconProps={icon} />
    </State>
  </>
));
