/*
 * Shows a masked date input that keeps the typed text itself; the panel sets its side content,
 * error flags and placeholder.
 */
import { useState } from 'react';
import { MaskedTextInput, type MaskedTextInputProps } from '#/components/base';
import { storiesOf, text, toggle } from '#/storybook/runtime';
import { inputContent } from './inputContent';

/**
 * The mask type and options are fixed here and so left out of the props, which keeps a caller from
 * passing others.
 */
const MaskedTextInputStory = (props: Omit<MaskedTextInputProps, 'type' | 'options'>) => {
  const [value, setValue] = useState('');
  return (
    <MaskedTextInput
      {...props}
      aria-label="Date of birth"
      type="datetime"
      options={{ format: 'MM/DD/YYYY' }}
      value={value}
      onChangeText={setValue}
    />
  );
};

storiesOf('Base').add('MaskedTextInput', () => (
  <MaskedTextInputStory
    after={inputContent('After Content')}
    before={inputContent('Before Content')}
    hasError={toggle('Has Error', false)}
    showErrorIcon={toggle('Show Error Icon', true)}
    placeholder={text('Placeholder', 'MM/DD/YYYY')}
  />
));
