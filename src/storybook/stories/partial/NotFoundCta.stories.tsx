import { Flex } from '#/components/base';
import { NotFoundCta } from '#/components/partial/NotFoundCta';
import { storiesOf, text } from '#/storybook/runtime';

// Shows NotFoundCta centred in a container that fills the free height, with an editable title and
// subtitle.
storiesOf('Partial').add('NotFoundCta', () => (
  <Flex flex={1}>
    <NotFoundCta
      title={text('title', 'Sorry, we can’t find this')}
      subtitle={text('subtitle', 'Clear the search bar to explore others.')}
      isCenter
    />
  </Flex>
));
