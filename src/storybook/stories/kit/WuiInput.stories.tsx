import { WuiInput, WuiSearch } from '@wren/mobile-ui';
import { useState } from 'react';
import { action } from '#/storybook/runtime';
import { kitStory, State } from './kitStory';
import { LONG_TEXT } from './samples';

type Props = Parameters<typeof WuiInput>[0];

const Field = ({ value = '', ...props }: Props) => {
  const [text, setText] = useState(value);
  return <WuiInput {...props} value={text} onChangeText={setText} />;
};

kitStory('WuiInput', () => (
  <>
    <State name="Text">
      <Field label="Subject" placeholder="What is it about?" />
    </State>
    <State name="Error">
      <Field
        label="Subject"
        value={LONG_TEXT}
        error="Please shorten the subject to 400 characters or fewer"
      />
    </State>
    <State name="Disabled">
      <Field label="Subject" value="Prescription refill" disabled />
    </State>
    <State name="Text area of three lines">
      <Field type="textarea" label="Message" placeholder="Type your message..." numberOfLines={3} />
    </State>
    <State name="Text area that grows from two lines to six">
      <Field type="textarea" label="Note" value={LONG_TEXT} minNumberOfLines={2} maxNumberOfLines={6} />
    </State>
    <State name="Search">
      <Field type="search" placeholder="Search your messages" value="Refill" />
    </State>
  </>
));

kitStory('WuiSearch', () => (
  <>
    <State name="Label">
      <WuiSearch
        label="Provider"
        placeholder="Name or specialty"
        onChangeText={action('onChangeText')}
        onClearText={action('onClearText')}
        onSubmit={action('onSubmit')}
      />
    </State>
    <State name="Rounded">
      <WuiSearch placeholder="Search" rounded />
    </State>
    <State name="Error">
      <WuiSearch placeholder="ZIP code" error="Please enter a valid ZIP code" />
    </State>
  </>
));
