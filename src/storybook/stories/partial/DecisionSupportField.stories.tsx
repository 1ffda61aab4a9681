/*
 * Shows DecisionSupportField with nearly all of its props open to controls. A small wrapper holds
 * the answer, because the field takes its value from outside: a change goes to the log, then into
 * state, and comes back as the new value.
 */
import { type ComponentProps, useState } from 'react';
import { View } from 'react-native';
import { DecisionSupportField } from '#/components/partial';
import { DSInputType, DSValueType } from '#/core/schema/enumerations';
import { action, choice, number, storiesOf, text, toggle } from '#/storybook/runtime';

/**
 * Five options whose value is the index as text: the third is labelled "Example Option 2" and has
 * the value "2".
 */
const selectOptions = [0, 1, 2, 3, 4].map(index => ({
  __typename: 'FlowResponseSelectOption',
  fieldName: `Example Option ${index}`,
  label: `Example Option ${index}`,
  value: String(index),
}));

/**
 * onChange is taken out of the props so that the wrapper can call it and also store the answer.
 * The remaining props are spread first, so the options, value type and value set here can't be
 * overridden by the story.
 */
const DecisionSupportFieldExample = ({ onChange, ...field }: ComponentProps<typeof DecisionSupportField>) => {
  // Starts as an empty string, but the type also allows null because the field may report null as
  // its answer.
  const [value, setValue] = useState<string | null>('');

  return (
    <View style={{ width: '100%' }}>
      <DecisionSupportField
        {...field}
        selectOptions={selectOptions}
        valueType={DSValueType.UNKNOWN}
        value={value}
        onChange={answer => {
          onChange(answer);
          // Without this the field would keep receiving the old value and an answer would not stay
          // visible.
          setValue(answer);
        }}
      />
    </View>
  );
};

storiesOf('Partial').add('DecisionSupportField', () => {
  // The options come from the enumeration itself, so an input type added there appears here
  // without an edit.
  const inputType = choice('Input Type', Object.values(DSInputType), DSInputType.TEXT);

  return (
    <DecisionSupportFieldExample
      // The key resets the value when the input type changes.
      key={inputType}
      inputType={inputType}
      dateRestrictionType={choice('Date Restriction Type', ['None', 'PastOnly'], 'None')}
      disabled={toggle('Disabled', false)}
      elementName={text('Element Name', 'Example Name')}
      elementSetRef={text('ElementSet Ref', 'Example ElementSet Ref')}
      elementType={text('Element Type', 'Example Element Type')}
      falseLabel={text('False Label', 'Example False Label')}
      fieldName={text('Field Name', 'Example Field Name')}
      isNoOptionSelectionEnabled={toggle("Is 'No Option Selection' Enabled", false)}
      isRequired={toggle('Is Required', false)}
      maxLength={number('Max Length', 20)}
      maxValue={text('Max Value')}
      messageText={text('Message Text', 'Example Message')}
      minLength={number('Min Length', 20)}
      minValue={text('Min Value')}
      noOptionSelectionDisplayName={text("'No Option Selection' DisplayName", 'No Option')}
      orderIndex={number('Order Index', 0)}
      questionText={text('Question Text', 'Example Question Text')}
      trueLabel={text('True Label', 'Example True Label')}
      onChange={action('onChange')}
    />
  );
});
