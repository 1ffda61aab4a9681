import { hidden } from '@wren/mobile-ui';
import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDialog } from '#/core/dialogs';

/** Hides the app's screens from keyboard and screen reader while a dialog is open. */
export const BehindDialogs = ({ children }: PropsWithChildren) => {
  const { currentDialog, visible } = useDialog();
  return (
    <View {...hidden(visible && !currentDialog?.isPassive)} style={styles.fill}>
      {children}
    </View>
  );
};

const styles = StyleSheet.create({ fill: { flex: 1 } });
