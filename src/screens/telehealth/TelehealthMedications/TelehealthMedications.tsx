/*
 * Lets the patient check, extend and shorten the list of current medications before going on to
 * the vitals. The list shown comes from this screen's edits, else from input kept earlier, else
 * from the vendor. Only the first two count as a change and are written; an untouched list just
 * leads on. Additions arrive from `MedicationSearch`, whose children are the list itself.
 */
import { type AmwellMedication, AmwellModule, crashLog } from '@wren/device';
import { useLoadState } from '@wren/mobile-ui';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { ClearButton, Icon, Text } from '#/components/base';
import { ScreenSpinner } from '#/components/base/ScreenSpinner';
import { FieldFrame } from '#/components/base/TextInput';
import { FormFrame } from '#/components/forms/FormFrame';
import { BottomButtons } from '#/components/partial/BottomButtons';
import { ErrorMessage } from '#/components/partial/ErrorMessage';
import { spacing } from '#/components/theme';
import { AnalyticEventName } from '#/core/analytics/productEvents';
import { errorToast, useToasts } from '#/core/toasts';
import { StepTitle, skipButton } from '#/screens/telehealth/steps/StepParts';
import { useNextStep } from '#/screens/telehealth/steps/useNextStep';
import { useVendorRead } from '#/screens/telehealth/steps/useVendorRead';
import { useViewEvent } from '#/screens/telehealth/steps/useViewEvent';
import { MedicationSearch } from './MedicationSearch';

const write = (medications: AmwellMedication[]) => {
  crashLog.log('TelehealthMedications_updateMedications()');
  return AmwellModule.updateMedications(medications);
};

export const TelehealthMedications = () => {
  const { t } = useTranslation('screen-Telehealth-PreVisit-TelehealthMedications');
  const { showToast } = useToasts();
  const { kept, goOn, saveAndGoOn } = useNextStep<AmwellMedication[]>('TelehealthVitals', t('toast.error'));
  const stored = useVendorRead(AmwellModule.getMedications);
  const { state, retry } = useLoadState({ ...stored, data: stored.data ?? null }, stored.data);
  // Undefined until the patient edits the list. An empty array is different: it means that
  // everything was removed.
  const [edited, setEdited] = useState<AmwellMedication[]>();
  const changed = edited ?? kept;
  // `??` skips only null and undefined. If the vendor has two medications and the patient removes
  // both, `edited` is an empty array and the stored two don't come back.
  const medications = changed ?? stored.data ?? [];
  useViewEvent(AnalyticEventName.AmwellViewCurrentMedications);

  const add = (picked: AmwellMedication) => {
    // Compares the full name, including case, so the same medication with another dose in its name
    // can be added.
    const isListed = medications.some(({ displayName }) => displayName === picked.displayName);
    if (isListed) showToast(errorToast(t('toast.duplicateError')));
    setEdited(isListed ? medications : [...medications, picked]);
  };

  // Only loading replaces the whole screen. After a failure the form's frame stays, so that the
  // patient can retry or go on without the list.
  if (state === 'loading') return <ScreenSpinner />;
  // An empty `changed` is truthy, so a list that was emptied is written too. After a failed load,
  // continuing writes nothing, even if there is kept input. Rows are removed by position, so of
  // two equal names only the pressed one goes.
  return (
    <FormFrame
      bottomBar={
        <BottomButtons
          variant="vertical"
          primary={{
            title: t('continue'),
            onPress:
              changed && state !== 'failed'
                ? () => saveAndGoOn(() => write(changed), { input: changed })
                : goOn,
          }}
          secondary={medications.length ? undefined : skipButton(t('skip'), goOn)}
        />
      }
    >
      <StepTitle title={t('title')} />
      {/* A write replaces the whole list, so nothing can be added if it failed to load. */}
      {state === 'failed' ? (
        <ErrorMessage onPress={retry} />
      ) : (
        <MedicationSearch onPick={add}>
          <View style={styles.list}>
            {medications.map(({ displayName }, at) => (
              // Not a read-only input, which would cut a long name off before its dose.
              <FieldFrame
                key={at}
                before={<Icon name="pill-bottle" />}
                after={
                  <ClearButton
                    label={t('accessibility.removeMedication', { medication: displayName })}
                    onPress={() => setEdited(medications.filter((_, other) => other !== at))}
                  />
                }
              >
                <Text style={styles.name}>{displayName}</Text>
              </FieldFrame>
            ))}
          </View>
        </MedicationSearch>
      )}
    </FormFrame>
  );
};

/**
 * `flex: 1` gives the name the space between the icon and the clear button, where a long one can
 * wrap.
 */
const styles = StyleSheet.create({
  list: { gap: spacing.standard, marginTop: spacing.expanded },
  name: { flex: 1, paddingHorizontal: spacing.condensed, paddingVertical: spacing.base },
});
