import { useState } from 'react';
import { AnalyticEventName, AnalyticSegmentSource, useAnalytics, useOncePerFocus } from '../../../analytics';
import { HeaderDefault, RootView, withScrollAnimation } from '../../../chrome';
import { useApp } from '../../../contract';
import { ConnectAccountErrorScreen, checkAccountError, ErrorScreen } from '../../../panels';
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

  const renderContent = () => {
    if (queries.some(({ loading }) => loading)) return <LoadingMedicationsList />;
    if (queries.some(({ error }) => checkAccountError(appContext, error)))
      return <ConnectAccountErrorScreen />;
    if (queries.some(({ error, data }) => showSomethingWentWrongError(error, data))) {
      const firstError = queries.find(({ error }) => error)?.error;
      return <ErrorScreen error={firstError} source={AnalyticSegmentSource.viewMedications} />;
    }
    return (
      <MedicationsListView
        medications={shown}
        preferredPharmacy={pharmacy.data}
        hasTabs={active?.length !== 0 || historical?.length !== 0}
        tab={tab}
        onSelectTab={setTab}
      />
    );
  };

  return (
    <RootView>
      <HeaderDefault title="Medications" />
      {renderContent()}
    </RootView>
  );
});
