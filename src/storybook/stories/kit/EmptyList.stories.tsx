import { EmptyList } from '@wren/mobile-ui';
import { action } from '#/storybook/runtime';
import { kitStory } from './kitStory';

kitStory('EmptyList', () => (
  <EmptyList
    title="No upcoming visits"
    subTitle="When you book a visit, you will find it here."
    buttonTitle="Book a visit"
    onPress={action('onPress')}
  />
));
