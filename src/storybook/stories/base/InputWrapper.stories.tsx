/*
 * Shows a labelled wrapper around a text input, below a note on keyboard taps with a link to the
 * documentation. The panel sets the label, accessory text, placeholder and multiline flag.
 */
import { links } from '@wren/device';
import { Flex, InputWrapper, Text, TextInput } from '#/components/base';
import { storiesOf, text, toggle } from '#/storybook/runtime';

const SETTING = 'https://reactnative.dev/docs/scrollview#keyboardshouldpersisttaps';

storiesOf('Base').add('InputWrapper', () => {
  // One value serves as the visible label and as the input's accessible name, so the two stay
  // equal when the label is edited.
  const label = text('label', 'Email');
  return (
    <Flex alignSelf="stretch" gap={2}>
      <Text variant="title2">Input Wrapper</Text>
      <Text>
        The scrolling parent should let taps reach its controls while the keyboard is open, so that the input
        need not lose its focus before a form is submitted.{' '}
        <Text color="brandPrimary" textDecoration="underline" role="link" onPress={() => links.open(SETTING)}>
          Read about the setting
        </Text>
      </Text>
      <InputWrapper label={label} accessoryText={text('accessoryText')}>
        <TextInput
          aria-label={label}
          autoCapitalize="none"
          autoComplete="email"
          multiline={toggle('multiline', false)}
          placeholder={text('placeholder', 'jamie.rivera@example.com')}
        />
      </InputWrapper>
    </Flex>
  );
});
