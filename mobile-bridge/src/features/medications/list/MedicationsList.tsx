import { loadState } from '@wren/mobile-ui';
import { useState } from 'react';
import { AnalyticEventName, AnalyticSegmentSource, useAnalytics, useOncePerFocus } from '../../../analytics';
import { withScrollAnimation } from '../../../chrome';
import { useApp } from '../../../contract';
import { checkAccountError, RecordPage } from '../../../panels';
import { MedicationType } from '../../../schema/enumerations';
import { useDefaultPharmacy } from '../../pharmacy/records/useDefaultPharmacy';
import { useMedications } from '../useMedications';
import { LoadingMedicationsList } from './LoadingMedicationsList';
import { MedicationsListView } from './MedicationsListView';

export const MedicationsList = withScrollAnimation(() => {
  const { appContext } = useApp();
  const recordEvent = useAnalytics();
  const [tab, setTab] = useState<MedicationType>(MedicationType.ACTIVE);
  const { activeMedications, historicalMedications } = useMedications();
  const pharmacy = useDefaultPharmacy();

  const active = activeMedications.data.patient.medications;
  const historical = historicalMedications.data.patient.medications;
  const isActiveTab = tab === MedicationType.ACTIVE;
  const selected = isActiveTab ? activeMedications : historicalMedications;
  const shown = selected.data.patient.medications ?? [];

  useOncePerFocus(Boolean(active && historical), () =>
    recordEvent(isActiveTab ? AnalyticEventName.viewMedications : AnalyticEventName.medicationsInactive, {
      source: AnalyticSegmentSource.myHealth,
      noData: String(shown.length === 0),
    }),
  );

  const queries = [activeMedications, historicalMedications, pharmacy];
  const isLoading = queries.some(({ loading }) => loading);
  const errors = isLoading ? [] : queries.flatMap(({ error }) => error ?? []);
  const hasNothing = [
    loadState(activeMedications, active),
    loadState(historicalMedications, historical),
    loadState(pharmacy, pharmacy.data),
  ].every(state => state === 'failed');
  const settledState = hasNothing ? 'failed' : 'content';
  // A list that failed to load doesn't count as empty.
  const areBothEmpty = active?.length === 0 && historical?.length === 0;

  return (
    <RecordPage
      state={isLoading ? 'loading' : settledState}
      error={errors.find(error => checkAccountError(appContext, error)) ?? errors[0]}
      source={AnalyticSegmentSource.viewMedications}
      loadingView={<LoadingMedicationsList />}
    >
      <MedicationsListView
        medications={shown}
        error={selected.error}
        isIncomplete={Boolean(activeMedications.error ?? historicalMedications.error)}
        pharmacy={pharmacy}
        hasTabs={!areBothEmpty}
        tab={tab}
        onSelectTab={setTab}
      />
    </RecordPage>
  );
});
