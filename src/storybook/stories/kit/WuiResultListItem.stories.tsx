import { WuiResultListItem } from '@wren/mobile-ui';
import { View } from 'react-native';
import { kitStory } from './kitStory';
import { LONG_TEXT } from './samples';

kitStory('WuiResultListItem', () => (
  <View style={{ marginHorizontal: -20 }}>
    <WuiResultListItem
      title="Glucose"
      value="92 mg/dL"
      body="Normal range: 65–99 mg/dL"
      initialVisibleLines={5}
    />
    <WuiResultListItem
      title="Cholesterol, total"
      value="243 mg/dL"
      flag="HIGH"
      body={`Normal range: below 200 mg/dL. ${LONG_TEXT}. ${LONG_TEXT}. ${LONG_TEXT}.`}
      initialVisibleLines={5}
    />
    <WuiResultListItem title="Estimated glomerular filtration rate" value="88" />
    <WuiResultListItem title="pH" value="Specimen received clotted, please repeat" flag="abnormal" />
  </View>
));
