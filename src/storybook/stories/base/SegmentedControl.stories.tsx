/*
 * Shows a segmented control whose segments come from an editable list.
 */
import { useState } from 'react';
import { Flex, SegmentedControl } from '#/components/base';
import { action, list, storiesOf } from '#/storybook/runtime';

interface ExampleProps {
  texts: string[];
  onValueChange: (value: string) => void;
}

const SegmentedControlExample = ({ texts, onValueChange }: ExampleProps) => {
  const [selected, setSelected] = useState(0);
  // The control reports a text but is driven by an index, so the text is looked up: "Example 2"
  // gives 1. This relies on the texts being distinct, as a lookup finds the first match.
  const choose = (value: string) => {
    setSelected(texts.indexOf(value));
    onValueChange(value);
  };
  return (
    <Flex flex={1} alignSelf="stretch" justifyContent="center">
      <SegmentedControl
        values={texts.map(text => ({ value: text, label: text, isBadge: true }))}
        selectedIndex={selected}
        onValueChange={choose}
      />
    </Flex>
  );
};

storiesOf('Base').add('SegmentedControl', () => (
  <SegmentedControlExample
    onValueChange={action('onValueChange')}
    texts={list('Values', ['Example 1', 'Example 2', 'Example 3'])}
  />
));
