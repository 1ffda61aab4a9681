import { WuiButtonCard, WuiText } from '@wren/mobile-ui';
import { KestrelError } from '@wren/mobile-ui/src/assets/png/index.generated';
import { action } from '#/storybook/runtime';
import { kitStory, State } from './kitStory';
import { LONG_TEXT, PORTRAIT } from './samples';

kitStory('WuiButtonCard', () => (
  <>
    <State name="Avatar and three texts">
      <WuiButtonCard
        title="Dr. Maya Ellison"
        subtitle="Family medicine"
        body="Scottsdale"
        avatarIconProps={{ source: PORTRAIT }}
        onPress={action('onPress')}
      />
    </State>
    <State name="Long text, no picture">
      <WuiButtonCard
        title={LONG_TEXT}
        subtitle={LONG_TEXT}
        body={LONG_TEXT}
        avatarIconProps={{ size: 'm' }}
        onPress={action('onPress')}
      />
    </State>
    <State name="Small and large icon">
      <WuiButtonCard
        title="Prescription refill"
        smallIconProps={{ src: KestrelError }}
        onPress={action('onPress')}
      />
    </State>
    <State name="Rectangular picture">
      <WuiButtonCard
        title="Scottsdale"
        subtitle="2.4 mi"
        rectangleImageSrc={PORTRAIT}
        onPress={action('onPress')}
      />
    </State>
    <State name="Content of its own">
      <WuiButtonCard largeIconProps={{ src: KestrelError }} onPress={action('onPress')}>
        <WuiText text="Any content" style={{ marginLeft: 16 }} />
      </WuiButtonCard>
    </State>
    <State name="Nothing to press">
      <WuiButtonCard
        title="Dr. Maya Ellison"
        subtitle="Family medicine"
        avatarIconProps={{ source: PORTRAIT }}
      />
    </State>
  </>
));
