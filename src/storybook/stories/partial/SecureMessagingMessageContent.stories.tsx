/*
 * Shows a message written in HTML, read-only or editable as the toggle says. The wrapper keeps the
 * content in state: an edit is logged, stored, and passed back in.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SecureMessagingMessageContent } from '#/components/partial';
import { action, storiesOf, toggle } from '#/storybook/runtime';

/**
 * Mixes leading line breaks, bold and italic text, a list, a link and a script; if the script ran,
 * its alert would show.
 */
const MESSAGE = `<br><br><br><b>From:</b> Dr. Amara Osei<br><b>Subject:</b> Your results<br><br>
  <p>Your results are in, and <i>everything looks fine</i>.</p>
  <ul><li>Keep taking your tablets</li><li>Drink enough water</li></ul>
  <p>Read more at <a href="https://example.com/health">our health pages</a>.</p>
  <script>alert('never')</script>`;

const onContentChanged = action('onContentChanged');

const Example = ({ editable }: { editable: boolean }) => {
  // MESSAGE is only the starting value, so switching editable on or off keeps the edits made so
  // far.
  const [content, setContent] = useState(MESSAGE);
  return (
    <SecureMessagingMessageContent
      content={content}
      editable={editable}
      onContentChanged={next => {
        onContentChanged(next);
        setContent(next);
      }}
    />
  );
};

storiesOf('Partial').add('SecureMessagingMessageContent', () => (
  <View style={styles.wide}>
    <Example editable={toggle('editable', false)} />
  </View>
));

const styles = StyleSheet.create({ wide: { width: '100%' } });
