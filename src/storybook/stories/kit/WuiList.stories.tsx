import { WuiList, WuiListItem } from '@wren/mobile-ui';
import { ChevronDown } from '@wren/mobile-ui/src/assets/png/index.generated';
import { View } from 'react-native';
import { action, choice, toggle } from '#/storybook/runtime';
import { kitStory } from './kitStory';
import { LONG_TEXT, PORTRAIT } from './samples';

const rows = [
  { title: 'Dr. Maya Ellison', subtitle: 'Family medicine', avatarProps: { source: PORTRAIT, size: 'l' } },
  { title: 'No picture', subtitle: 'Family medicine', body: 'Today, 2:30 PM', avatarProps: { size: 'l' } },
  {
    title: LONG_TEXT,
    subtitle: LONG_TEXT,
    leftIconProps: { src: 'alert-circle-outline', iconSize: 'size-24' },
  },
  { subtitle: 'Subtitle alone' },
] as const;

kitStory('WuiList', () => (
  <View style={{ marginHorizontal: -20 }}>
    <WuiList
      data={rows}
      keyExtractor={(_, at) => String(at)}
      scrollEnabled={false}
      loading={toggle('Loading', true)}
      refreshing={toggle('Refreshing', false)}
      onRefresh={action('onRefresh')}
      divider={toggle('Divider', true)}
      dividerStyle={choice(
        'Divider style',
        ['dividerLeftRightMargin', 'dividerOnlyleftMargin'],
        'dividerLeftRightMargin',
      )}
      renderItem={({ item, index }) => (
        <WuiListItem
          {...item}
          rightIconProps={{ src: ChevronDown, iconSize: 'size-16' }}
          onPress={index < 3 ? action('onPress') : undefined}
        />
      )}
    />
  </View>
));
