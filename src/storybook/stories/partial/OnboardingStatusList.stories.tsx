import { Flex } from '#/components/base';
import { OnboardingStatusList } from '#/components/partial/OnboardingStatusList';
import { storiesOf } from '#/storybook/runtime';

// Shows OnboardingStatusList without props, inside a plain Flex container.
storiesOf('Partial').add('OnboardingStatusList', () => (
  <Flex>
    <OnboardingStatusList />
  </Flex>
));
