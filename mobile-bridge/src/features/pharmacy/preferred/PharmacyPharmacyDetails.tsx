import { loadState } from '@wren/mobile-ui';
import { useEffect } from 'react';
import { AnalyticEventName, AnalyticSegmentSource, useAnalytics } from '../../../analytics';
import { ErrorScreen } from '../../../panels';
import { SheetProvider } from '../../visits/location/SheetProvider';
import { useDefaultPharmacy } from '../records/useDefaultPharmacy';
import { LoadingPharmacyDetails } from './LoadingPharmacyDetails';
import { PreferredPharmacyView } from './PreferredPharmacyView';

const source = AnalyticSegmentSource.myHealth;

export const PharmacyPharmacyDetails = () => {
  const recordEvent = useAnalytics();
  const { data, loading, error } = useDefaultPharmacy();

  useEffect(() => {
    recordEvent(AnalyticEventName.preferredPharmacy, { source });
  }, [recordEvent]);

  const state = loadState({ data, loading, error }, data);
  if (state === 'loading') return <LoadingPharmacyDetails />;
  if (state === 'failed') return <ErrorScreen error={error} source={source} />;
  return (
    <SheetProvider>
      <PreferredPharmacyView pharmacy={{ ...data, name: data?.clinicalProviderName }} />
    </SheetProvider>
  );
};
