/*
 * Registers two DashboardCard stories. The first takes its icon and texts from controls; the
 * second is fixed in the disabled state and supplies popover content that explains why the card
 * can't be used. Its onPress is still passed, so the log shows whether a press on a disabled card
 * gets through.
 */
import { Flex, Text } from '#/components/base';
import { supportedIcons } from '#/components/base/Icon';
import { DashboardCard } from '#/components/partial';
import { action, choice, storiesOf, text } from '#/storybook/runtime';

storiesOf('Partial')
  .add('DashboardCard', () => (
    <DashboardCard
      icon={choice('Icon Name', supportedIcons, 'sliders')}
      subTitle={text('Subtitle', 'Find nearby drop-in locations')}
      title={text('Title', 'Walk-in urgent care')}
    />
  ))
  .add('DashboardCard, disabled', () => (
    <Flex alignSelf="stretch">
      <DashboardCard
        disabled
        icon="calendar"
        subTitle="Find a time that suits you"
        title="In-person visit"
        popoverContent={
          <Text variant="body2" color="textInverse">
            Verify your e-mail address first.
          </Text>
        }
        onPress={action('onPress')}
      />
    </Flex>
  ));
