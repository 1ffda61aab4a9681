import { useFocusEffect } from '@react-navigation/native';
import { AmwellModule, type AmwellPharmacyMatch, crashLog } from '@wren/device';
import { useCallback, useEffect, useEffectEvent, useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { useSelector } from 'react-redux';
import { selectors } from '#/core/store/address';
import { useReportFailure } from '#/screens/telehealth/useReportFailure';

const RADIUS = 50;

const searchByZipCode = (zip: string) => {
  crashLog.log(`TelehealthPharmacySearch_searchPharmaciesByZipCode() - zip=${zip}`);
  return AmwellModule.searchPharmaciesByZipCode(zip);
};

const searchByPosition = (lat: number, lng: number) => {
  crashLog.log(
    `TelehealthPharmacySearch_searchPharmaciesByLatLng() - lat=${lat}, lng=${lng}, radius=${RADIUS}`,
  );
  return AmwellModule.searchPharmaciesByLatLng(lat, lng, RADIUS);
};

/**
 * The pharmacies near the stored address, nearest first. An address chosen during a search is searched next.
 */
export const usePharmacySearch = (onSearch: () => void) => {
  const { t } = useTranslation('screen-Telehealth-PreVisit-TelehealthPharmacySearch');
  const reportFailure = useReportFailure();
  const { postalCode, lat, lng } = useSelector(selectors.addressSelector);
  const place = postalCode || (lat && lng ? `${lat},${lng}` : '');
  const [searchedPlace, setSearchedPlace] = useState('');
  const [loading, setLoading] = useState(false);
  const [pharmacies, setPharmacies] = useState<AmwellPharmacyMatch[]>();
  const hasFailed = useRef(false);
  const isDue = place !== '' && place !== searchedPlace;

  const performSearch = async () => {
    onSearch();
    setSearchedPlace(place);
    setLoading(true);
    hasFailed.current = false;
    try {
      const found = await (postalCode ? searchByZipCode(postalCode) : searchByPosition(lat, lng));
      setPharmacies([...found].sort((one, other) => one.distance - other.distance));
    } catch (error) {
      hasFailed.current = true;
      reportFailure(error, t('toast.fetchError'));
    }
    setLoading(false);
  };

  const searchWhenDue = useEffectEvent(performSearch);
  useEffect(() => {
    if (isDue && !loading) void searchWhenDue();
  }, [isDue, loading]);

  // An earlier list stays after a failure, without "Try again": choosing the same address again must search again.
  useFocusEffect(
    useCallback(() => {
      if (hasFailed.current) setSearchedPlace('');
    }, []),
  );

  return { data: place ? pharmacies : [], loading: loading || isDue, retry: performSearch };
};
