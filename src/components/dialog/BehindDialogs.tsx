import { hidden } from '@wren/mobile-ui';
import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDialog } from '../../core/dialogs';

/** The app's screens. While a dialog stands before them, neither keyboard nor screen reader gets at them. */
export const BehindDialogs = ({ children }: PropsWithChildren) => {
  const { visible } = useDialog();
  return (
    <View {...hidden(visible)} style={styles.fill}>
      {children}
    </View>
  );
};

const styles = StyleSheet.create({ fill: { flex: 1 } });
