import { NavBarHeader, WuiText } from '@wren/mobile-ui';
import { Close } from '@wren/mobile-ui/src/assets/png/index.generated';
import { action } from '#/storybook/runtime';
import { kitStory, State } from './kitStory';
import { LONG_TEXT } from './samples';

const close = { src: Close, iconSize: 'size-24', 'aria-label': 'Close' } as const;

kitStory('NavBarHeader', () => (
  <>
    <State name="Icon and title">
      <NavBarHeader
        headerHeadingText="Pharmacy details"
        leftIconProps={close}
        onLeftIconPress={action('onLeftIconPress')}
      />
    </State>
    <State name="Both sides">
      <NavBarHeader
        headerHeadingText="Results"
        leftIconProps={close}
        onLeftIconPress={action('onLeftIconPress')}
        rightElement={<WuiText text="Share" textVariant="font-subheading-1" />}
        onRightIconPress={action('onRightIconPress')}
      />
    </State>
    <State name="Long text">
      <NavBarHeader
        headerHeadingText={LONG_TEXT}
        leftIconProps={close}
        onLeftIconPress={action('onLeftIconPress')}
      />
    </State>
  </>
));
