import { WuiFlexBox } from '@wren/mobile-ui';
import { action } from '#/storybook/runtime';
import { kitStory, State } from './kitStory';

kitStory('ErrorMessage', () => (
  <>
    <State name="With a button">
      <WuiFlexBox.ErrorMessage
        title="Something went wrong"
        subTitle="We couldn't load your visits. Please check your connection and try again."
        buttonTitle="Try again"
        onPress={action('onPress')}
      />
    </State>
    <State name="Own icon and size">
      <WuiFlexBox.ErrorMessage
        title="No connection"
        subTitle="You are offline."
        icon="alert-circle-outline"
        iconSize={56}
      />
    </State>
  </>
));
