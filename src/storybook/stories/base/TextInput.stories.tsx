import { TextInput } from '#/components/base';
import { storiesOf, text, toggle } from '#/storybook/runtime';
import { inputContent } from './inputContent';

storiesOf('Base').add('TextInput', () => (
  <TextInput
    aria-label="Example"
    after={inputContent('After Content')}
    before={inputContent('Before Content')}
    hasError={toggle('Has Error', false)}
    showErrorIcon={toggle('Show Error Icon', true)}
    placeholder={text('Placeholder', 'Placeholder example')}
  />
));
