/*
 * Shows HoursOfOperation for a whole week in which the days share one opening and one closing
 * time, both editable as text.
 */
import { StyleSheet, View } from 'react-native';
import { HoursOfOperation } from '#/components/partial';
import { dayOfWeekMap } from '#/core/dates/DateUtil';
import { storiesOf, text, toggle } from '#/storybook/runtime';

// The days are the keys of dayOfWeekMap, so their names and order follow that map.
storiesOf('Partial').add('HoursOfOperation', () => {
  const openingTime = text('Opening time', '08:00');
  const closingTime = text('Closing time', '20:30');
  return (
    <View style={styles.wide}>
      <HoursOfOperation
        canShowAllHours={toggle('canShowAllHours', true)}
        hoursOfOperation={Object.keys(dayOfWeekMap).map(dayOfWeek => ({
          dayOfWeek,
          openingTime,
          closingTime,
        }))}
      />
    </View>
  );
});

const styles = StyleSheet.create({ wide: { width: '100%' } });
