import type { MaterialTopTabBarProps } from '@react-navigation/material-top-tabs';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { TabButton } from '#/components/base';
import { spacing } from '#/components/theme';
import { AnalyticsSource, AnalyticsUserFlow } from '#/core/analytics/interactionEvents';
import { pressReporter } from '#/core/analytics/pressReporter';

const reportPress = pressReporter(AnalyticsUserFlow.MESSAGES, AnalyticsSource.MESSAGES);

interface TopTabBarProps extends Pick<MaterialTopTabBarProps, 'state' | 'descriptors' | 'navigation'> {
  before?: ReactNode;
  after?: ReactNode;
}

export const TopTabBar = ({ state, descriptors, navigation, before, after }: TopTabBarProps) => {
  const open = (name: string) => {
    reportPress(`Messages (${name})`);
    navigation.navigate(name);
  };

  return (
    <View style={styles.row}>
      {before}
      <View style={styles.tabs}>
        {state.routes.map(({ key, name }, index) => (
          <TabButton key={key} active={index === state.index} onPress={() => open(name)}>
            {descriptors[key].options.title}
          </TabButton>
        ))}
      </View>
      {after}
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: spacing.gutter },
  tabs: { flex: 1, flexDirection: 'row', gap: 5 * spacing.base },
});
