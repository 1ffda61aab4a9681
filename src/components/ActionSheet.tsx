import { Modal } from '@wren/device';
import { Pressable, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Text } from './base/Text';
import { colors, spacing } from './theme';

export interface ActionSheetOptions {
  options: string[];
  cancelButtonIndex: number;
}

/** A list of choices at the bottom of the screen. Expo's action sheet ignores presses while it slides in. */
export const ActionSheet = ({
  options,
  cancelButtonIndex,
  onChoice,
}: ActionSheetOptions & { onChoice: (index: number) => void }) => {
  const { bottom } = useSafeAreaInsets();
  const cancel = () => onChoice(cancelButtonIndex);

  return (
    <Modal transparent visible animationType="fade" onRequestClose={cancel}>
      <Pressable accessible={false} tabIndex={-1} onPress={cancel} style={styles.backdrop} />
      <View style={[styles.sheet, { paddingBottom: spacing.condensed + bottom }]}>
        {options.map((option, index) => (
          <Pressable key={option} role="button" onPress={() => onChoice(index)} style={styles.option}>
            <Text>{option}</Text>
          </Pressable>
        ))}
      </View>
    </Modal>
  );
};

const styles = StyleSheet.create({
  backdrop: { flex: 1, backgroundColor: colors.objectOverlay },
  sheet: { paddingTop: spacing.condensed, backgroundColor: colors.backgroundPrimary },
  option: { minHeight: 52, justifyContent: 'center', paddingHorizontal: spacing.gutter },
});
