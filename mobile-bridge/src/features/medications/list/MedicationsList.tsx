import { useState } from 'react';
import { AnalyticEventName, AnalyticSegmentSource, useAnalytics, useOncePerFocus } from '../../../analytics';
import { withScrollAnimation } from '../../../chrome';
import { useApp } from '../../../contract';
import { checkAccountError, RecordPage } from '../../../panels';
import { showSomethingWentWrongError } from '../../../queries';
import { MedicationType } from '../../../schema/enumerations';
import useDefaultPharmacy from '../../pharmacy/records/useDefaultPharmacy';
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
  const shown = (isActiveTab ? active : historical) ?? [];
  const queries = [
    { ...activeMedications, data: active },
    { ...historicalMedications, data: historical },
    pharmacy,
  ];

  useOncePerFocus(Boolean(active && historical), () =>
    recordEvent(isActiveTab ? AnalyticEventName.viewMedications : AnalyticEventName.medicationsInactive, {
      source: AnalyticSegmentSource.myHealth,
      noData: String(shown.length === 0),
    }),
  );

  const isLoading = queries.some(({ loading }) => loading);
  const hasFailed = queries.some(({ error, data }) => showSomethingWentWrongError(error, data));
  const errors = isLoading ? [] : queries.flatMap(({ error }) => error ?? []);
  const settledState = hasFailed ? 'failed' : 'content';

  return (
    <RecordPage
      state={isLoading ? 'loading' : settledState}
      error={errors.find(error => checkAccountError(appContext, error)) ?? errors[0]}
      source={AnalyticSegmentSource.viewMedications}
      loadingView={<LoadingMedicationsList />}
    >
      <MedicationsListView
        medications={shown}
        preferredPharmacy={pharmacy.data}
        hasTabs={active?.length !== 0 || historical?.length !== 0}
        tab={tab}
        onSelectTab={setTab}
      />
    </RecordPage>
  );
});
