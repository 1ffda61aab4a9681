import { Modal } from '@wren/device';
import { getBorderRadiusFromToken, ModalToasts, themedStyles, useTheme } from '@wren/mobile-ui';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

interface TallSheetProps {
  title: string;
  visible: boolean;
  /** Closes the sheet on Android's back button and the Escape key, which otherwise do nothing. */
  onRequestClose?: () => void;
  children: ReactNode;
}

/** A sheet that leaves only a strip of the screen free. Its content draws its own header. */
export const TallSheet = ({ title, visible, onRequestClose, children }: TallSheetProps) => {
  const styles = getStylesWithTheme(useTheme().theme);
  return (
    <Modal
      transparent
      visible={visible}
      animationType="slide"
      onRequestClose={onRequestClose}
      aria-label={title}
    >
      <View style={styles.backdrop}>
        <SafeAreaView edges={['bottom']} style={styles.sheet}>
          {children}
        </SafeAreaView>
      </View>
      <ModalToasts />
    </Modal>
  );
};

const getStylesWithTheme = themedStyles(({ border, colors }) => {
  const radius = getBorderRadiusFromToken(border.radius['border-radius-80']);
  return StyleSheet.create({
    backdrop: {
      flex: 1,
      justifyContent: 'flex-end',
      backgroundColor: colors['color-background-surface-transparent-default'],
    },
    sheet: {
      height: '94%',
      borderTopLeftRadius: radius,
      borderTopRightRadius: radius,
      overflow: 'hidden',
      backgroundColor: 'white',
    },
  });
});
