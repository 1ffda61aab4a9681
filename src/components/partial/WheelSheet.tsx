/*
 * Shows the options as a wheel in a dialog sheet and reports each turn to the caller. The wheel's
 * position is local state seeded from `value` on the first render, so a later change of `value`
 * doesn't move it. Choosing an option leaves the sheet open; `onClose` belongs to the title bar
 * alone.
 */
import { Picker as Wheel } from '@react-native-picker/picker';
import { useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import type { Option } from '#/components/base/Picker';
import { SheetTitle } from '#/components/base/SheetTitle';
import { spacing } from '#/components/theme';
import { useSetAccessibilityFocus } from '#/core/accessibility';

interface WheelSheetProps<Value> {
  title?: string;
  options: Option<Value>[];
  value?: Value;
  onChange: (option: Option<Value>) => void;
  onClose: () => void;
}

/** Turning the wheel selects at once; there is no confirm button. */
export const WheelSheet = <Value extends string | number>({
  title,
  options,
  value,
  onChange,
  onClose,
}: WheelSheetProps<Value>) => {
  const { t } = useTranslation('partial-SystemPicker');
  const { focusRef, setFocus } = useSetAccessibilityFocus();
  const [selected, setSelected] = useState(value);

  // `setFocus` keeps its identity, so this runs on mount and not after each turn.
  useEffect(setFocus, [setFocus]);

  return (
    <SafeAreaView role="dialog" aria-label={title} edges={['bottom', 'left', 'right']}>
      <SheetTitle title={title} size="large" closeLabel={t('accessibility.close')} onClose={onClose} />
      <View ref={focusRef} style={styles.wheel}>
        <Wheel
          selectedValue={selected}
          onValueChange={(chosen, at) => {
            setSelected(chosen);
            // The wheel's index is used on `options` directly, so the items must stay one per
            // option and in the same order; a placeholder item on top would shift every choice.
            onChange(options[at]);
          }}
        >
          {options.map(option => (
            <Wheel.Item key={option.value} label={option.label} value={option.value} />
          ))}
        </Wheel>
      </View>
    </SafeAreaView>
  );
};

const styles = StyleSheet.create({ wheel: { paddingHorizontal: spacing.gutter } });
