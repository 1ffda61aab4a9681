import { WuiInfoBox } from '@wren/mobile-ui';
import { action } from '#/storybook/runtime';
import { kitStory, State } from './kitStory';

const TEXT =
  'Complete visit forms before your appointment. The video link will be available 5 minutes prior.';

kitStory('WuiInfoBox', () => (
  <>
    <State name="Icon, to be dismissed">
      <WuiInfoBox text={TEXT} leadingIcon="alert-circle-outline" onDismiss={action('onDismiss')} />
    </State>
    <State name="Text alone">
      <WuiInfoBox text={TEXT} dissmissible={false} />
    </State>
    <State name="Action">
      <WuiInfoBox
        title="Your visit is soon"
        text={TEXT}
        actionLabel="Check in"
        onAction={action('onAction')}
        onDismiss={action('onDismiss')}
      />
    </State>
  </>
));
