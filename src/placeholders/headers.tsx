import type { StackHeaderProps } from '@react-navigation/stack';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { type Edge, SafeAreaView } from 'react-native-safe-area-context';
import { Button, Text } from '../components/base';
import { spacing } from '../components/theme';

interface HeaderProps extends StackHeaderProps {
  icon?: 'arrow-left' | 'x';
  edges?: readonly Edge[];
  accessoryView?: ReactNode;
  onPress?: () => void;
}

/** A plain header with a way back, until the host's own headers are here. */
export const BackButtonHeader = ({
  navigation,
  options,
  back,
  icon = 'arrow-left',
  edges = ['top', 'right', 'left'],
  accessoryView,
  onPress = navigation.goBack,
}: HeaderProps) => (
  <SafeAreaView edges={edges}>
    <View style={styles.row}>
      {back && (
        <Button variant="text" onPress={onPress}>
          {icon === 'x' ? 'Close' : 'Back'}
        </Button>
      )}
      <Text variant="body1Bold">{options.title}</Text>
      {accessoryView}
    </View>
  </SafeAreaView>
);

const styles = StyleSheet.create({
  row: { minHeight: 72, flexDirection: 'row', alignItems: 'center', gap: spacing.standard },
});
