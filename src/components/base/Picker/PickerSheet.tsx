import { keyboardAdjust } from '@wren/device';
import { useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Pressable, ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { Radio } from '#/components/base/Radio';
import { SheetTitle } from '#/components/base/SheetTitle';
import { Spinner } from '#/components/base/Spinner';
import { Text } from '#/components/base/Text';
import { TextInput } from '#/components/base/TextInput';
import { spacing } from '#/components/theme';
import { useSetAccessibilityFocus } from '#/core/accessibility';
import type { Option } from './option';

interface PickerSheetProps<Value> {
  /** Undefined while they load. */
  options?: Option<Value>[];
  /** The selected option. */
  result?: Option<Value>;
  title?: string;
  onChange: (option: Option<Value>) => void;
  onClose: () => void;
}

const SEARCH_FROM = 15;
const MARGIN_ABOVE = 100;
const FOCUS_DELAY = 100;

export const PickerSheet = <Value,>({
  options,
  result,
  title,
  onChange,
  onClose,
}: PickerSheetProps<Value>) => {
  const { t } = useTranslation('base-PickerSheet');
  const { height } = useWindowDimensions();
  const { focusRef, setFocus } = useSetAccessibilityFocus();
  const [search, setSearch] = useState('');
  const isLoaded = options !== undefined;
  const hasSearch = isLoaded && options.length >= SEARCH_FROM;

  useEffect(() => {
    if (hasSearch) keyboardAdjust.pan();
    return () => keyboardAdjust.resize();
  }, [hasSearch]);

  useEffect(() => {
    if (!isLoaded) return;
    const timer = setTimeout(setFocus, FOCUS_DELAY);
    return () => clearTimeout(timer);
  }, [isLoaded, setFocus]);

  const found = options?.filter(({ label }) =>
    label.toLocaleLowerCase().includes(search.toLocaleLowerCase()),
  );

  return (
    <SafeAreaView
      role="dialog"
      aria-label={title}
      edges={['bottom']}
      style={[styles.sheet, hasSearch && { minHeight: height - MARGIN_ABOVE }]}
    >
      <SheetTitle title={title} onClose={onClose} />
      {hasSearch && (
        <View style={styles.search}>
          <TextInput
            autoCapitalize="none"
            aria-label={t('accessibility.searchOptions')}
            placeholder={t('accessibility.searchOptions')}
            value={search}
            onChangeText={setSearch}
          />
        </View>
      )}
      <ScrollView
        role="radiogroup"
        aria-label={title}
        automaticallyAdjustKeyboardInsets
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.list}
      >
        {!found && <Spinner style={styles.loading} />}
        {found?.map((option, at) => (
          <Pressable
            key={`${option.value} ${option.label}`}
            ref={at === 0 ? focusRef : undefined}
            role="radio"
            aria-checked={option.value === result?.value}
            onPress={() => onChange(option)}
            style={styles.row}
          >
            <Text variant="body1Bold" style={styles.label}>
              {option.label}
            </Text>
            <Radio checked={option.value === result?.value} pointerEvents="none" />
          </Pressable>
        ))}
      </ScrollView>
    </SafeAreaView>
  );
};

const styles = StyleSheet.create({
  sheet: { maxHeight: '100%', flexShrink: 1 },
  search: { padding: spacing.standard },
  list: { paddingHorizontal: spacing.gutter, paddingBottom: spacing.standard },
  loading: { alignItems: 'center', padding: spacing.gutter },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 48,
    paddingVertical: 3 * spacing.base,
  },
  label: { maxWidth: '80%' },
});
