import { WuiAccordionItem, WuiText } from '@wren/mobile-ui';
import { View } from 'react-native';
import { kitStory } from './kitStory';
import { LONG_TEXT } from './samples';

kitStory('WuiAccordionItem', () => (
  <View style={{ marginHorizontal: -20 }}>
    <WuiAccordionItem title="How do I pay my bill?" content={<WuiText text={LONG_TEXT} />} />
    <WuiAccordionItem title={LONG_TEXT} content={<WuiText text="Yes." />} />
  </View>
));
