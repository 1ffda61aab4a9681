/*
 * Registers three stories: the contact block, the sign-in prompt with or without its picture, and
 * a list of three buttons. The list's buttons share one handler that takes two seconds, so what
 * they do during a slow press can be watched.
 */
import { pause } from '@wren/device';
import { secureMessagingNoMessages } from '#/asset/img/index.generated';
import { Flex } from '#/components/base';
import { ContactUs, SignUpSignInButton } from '#/components/partial';
import { BottomButtonsList } from '#/components/partial/BottomButtonsList';
import { AnalyticsSource, AnalyticsUserFlow } from '#/core/analytics/interactionEvents';
import { choice, storiesOf, text, toggle } from '#/storybook/runtime';

/**
 * Returns the promise of the pause, which lets a button that awaits its handler know when the two
 * seconds are over.
 */
const waiting = () => pause(2000);

// With the picture toggle off, imageSource is undefined, which shows the prompt's layout without
// an image.
storiesOf('Partial')
  .add('ContactUs', () => <ContactUs title={text('Title')} />)
  .add('SignUpSignInButton', () => (
    <SignUpSignInButton
      ctaText={text('ctaText', 'Sign up or log in')}
      imageSource={toggle('With picture', true) ? secureMessagingNoMessages : undefined}
      analyticsParams={{ user_flow: AnalyticsUserFlow.MESSAGES, source: AnalyticsSource.MESSAGES }}
      title="Your messages"
      subtitle="Sign in to write to the people who care for you."
    />
  ))
  .add('BottomButtonsList', () => (
    <Flex alignSelf="stretch">
      <BottomButtonsList
        variant={choice('Variant', ['horizontal', 'vertical'] as const, 'vertical')}
        buttons={[
          { title: 'First', onPress: waiting },
          { title: 'Second', variant: 'secondary', onPress: waiting },
          { title: 'Third', variant: 'secondary', onPress: waiting },
        ]}
      />
    </Flex>
  ));
