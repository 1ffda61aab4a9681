import { WuiCheckbox, WuiSpinner, WuiToggle } from '@wren/mobile-ui';
import { useState } from 'react';
import { View } from 'react-native';
import { action } from '#/storybook/runtime';
import { kitStory, State } from './kitStory';
import { LONG_TEXT } from './samples';

kitStory('WuiSpinner', () => (
  <View style={{ flexDirection: 'row', alignItems: 'center', gap: 24 }}>
    <WuiSpinner />
    <WuiSpinner size="small" />
  </View>
));

kitStory('WuiToggle', () => (
  <>
    <State name="Off, with a label">
      <WuiToggle label="Medication" actionText="I am out of this medication" onToggle={action('onToggle')} />
    </State>
    <State name="On, long text">
      <WuiToggle selected actionText={LONG_TEXT} />
    </State>
    <State name="Disabled">
      <WuiToggle label="Medication" selected disabled actionText="I am out of this medication" />
    </State>
  </>
));

const Checkbox = ({ label, ...props }: { label: string; checked: boolean; disabled?: boolean }) => {
  const [checked, setChecked] = useState(props.checked);
  return (
    <State name={label}>
      <WuiCheckbox {...props} aria-label={label} checked={checked} onPress={() => setChecked(!checked)} />
    </State>
  );
};

kitStory('WuiCheckbox', () => (
  <>
    <Checkbox label="Not checked" checked={false} />
    <Checkbox label="Checked" checked />
    <Checkbox label="Disabled, not checked" checked={false} disabled />
    <Checkbox label="Disabled, checked" checked disabled />
  </>
));
