/*
 * Shows a group of four options, drawn as radio buttons, with the current value above.
 */
import { useState } from 'react';
import { Flex, RadioButton, RadioGroup, Text } from '#/components/base';
import { storiesOf } from '#/storybook/runtime';

/**
 * Labels and values may differ: choosing "cats" shows "cat" above.
 */
const options = [
  { label: 'both', value: 'both' },
  { label: 'cats', value: 'cat' },
  { label: 'dogs', value: 'dog' },
  { label: 'neither', value: 'neither' },
];

const RadioGroupExample = () => {
  // Starts undefined, so no option is selected and nothing follows "Current value:".
  const [value, setValue] = useState<string>();
  return (
    <Flex gap={4}>
      <Text variant="title3">Radio Button</Text>
      <Text>Current value: {value}</Text>
      <Flex flexDirection="row" gap={1}>
        <RadioGroup
          options={options}
          value={value}
          component={RadioButton}
          onValueChange={setValue}
          containerStyle={{ gap: 8 }}
        />
      </Flex>
    </Flex>
  );
};

storiesOf('Base').add('RadioGroup', () => <RadioGroupExample />);
