/*
 * A generic checklist screen: it reads the vendor's items, lets the patient tick them, and writes
 * the ticks before moving on. The ticks shown come from the patient's taps, else from input kept
 * after a failed save, else from the vendor's `current` values. Without a change or after a failed
 * read, continuing skips the write.
 */
import type { AmwellHealthItem } from '@wren/device';
import { useLoadState } from '@wren/mobile-ui';
import { Fragment, useState } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import { Checkbox, Divider, RootView, Text } from '#/components/base';
import { ScreenSpinner } from '#/components/base/ScreenSpinner';
import { BottomButtons } from '#/components/partial/BottomButtons';
import { ErrorMessage } from '#/components/partial/ErrorMessage';
import { spacing } from '#/components/theme';
import { StepTitle, skipButton } from './StepParts';
import type { useNextStep } from './useNextStep';
import { useVendorRead } from './useVendorRead';

/**
 * The caller passes in the result of its own `useNextStep`, so the next step and the failure
 * message are decided there.
 */
interface ChecklistStepProps extends ReturnType<typeof useNextStep<boolean[]>> {
  texts: Record<'title' | 'continue' | 'skip', string>;
  read: () => Promise<AmwellHealthItem[]>;
  /** Receives one boolean for each item that `read` returned. */
  write: (ticks: boolean[]) => Promise<void>;
}

/** A step in which the patient ticks what applies to them in one of the vendor's lists. */
export const ChecklistStep = ({
  texts,
  read,
  write,
  kept,
  goOn,
  saveAndGoOn,
  isWriting,
}: ChecklistStepProps) => {
  const result = useVendorRead(read);
  const { state, retry } = useLoadState(result, result.data);
  // Undefined until the first tap, which copies the whole list with one entry flipped. From [true,
  // false], tapping the second item gives [true, true], so `write` gets a boolean for each item.
  const [chosenTicks, setChosenTicks] = useState<boolean[]>();
  // Stays undefined while there is nothing to save. The vendor's own ticks are left out here on
  // purpose of the button below, which tests this value.
  const changedTicks = chosenTicks ?? kept;
  const items = result.data ?? [];
  // An item whose `current` is missing counts as not ticked.
  const ticks = changedTicks ?? items.map(({ current }) => current === true);

  if (state === 'loading') return <ScreenSpinner />;
  return (
    <>
      <RootView>
        <StepTitle title={texts.title} />
        {state === 'failed' && <ErrorMessage onPress={retry} />}
        {items.map(({ displayName }, at) => (
          <Fragment key={displayName}>
            {at > 0 && <Divider />}
            <Pressable
              role="checkbox"
              aria-checked={ticks[at]}
              disabled={isWriting}
              onPress={() => setChosenTicks(ticks.with(at, !ticks[at]))}
              style={styles.row}
            >
              <Checkbox checked={ticks[at]} />
              <Text variant="body1Bold" style={styles.name}>
                {displayName}
              </Text>
            </Pressable>
          </Fragment>
        ))}
      </RootView>
      <BottomButtons
        variant="vertical"
        primary={{
          title: texts.continue,
          onPress:
            changedTicks && state !== 'failed'
              ? () => saveAndGoOn(() => write(changedTicks), { input: changedTicks })
              : goOn,
        }}
        secondary={skipButton(texts.skip, goOn)}
      />
    </>
  );
};

/**
 * Shrinking lets a long name wrap beside the checkbox instead of running out of the row.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.standard,
    paddingVertical: spacing.standard,
  },
  name: { flexShrink: 1 },
});
