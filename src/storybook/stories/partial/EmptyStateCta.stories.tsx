/*
 * Shows EmptyStateCta in the middle of the free space, with a bundled picture, editable texts and
 * a logged press.
 */
import { secureMessagingNoMessages } from '#/asset/img/index.generated';
import { Flex } from '#/components/base';
import { EmptyStateCta } from '#/components/partial';
import { action, storiesOf, text } from '#/storybook/runtime';

/**
 * Long enough to wrap, so the story also shows how the subtitle behaves over several lines.
 */
const SUBTITLE =
  'A CTA presented when there is no content on a screen. I might ask you to sign up, book an appointment, or something else entirely.';

storiesOf('Partial').add('EmptyStateCta', () => (
  <Flex flex={1} alignItems="center" justifyContent="center" padding={5}>
    <EmptyStateCta
      imageSource={secureMessagingNoMessages}
      title={text('title', 'Hello, world!')}
      subtitle={text('subtitle', SUBTITLE)}
      ctaText={text('ctaText', 'Release the hounds')}
      onPressCta={action('onPressCta')}
    />
  </Flex>
));
