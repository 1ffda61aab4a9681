import { useFocusEffect } from '@react-navigation/native';
import { AmwellModule, crashLog, resumeSigningIn } from '@wren/device';
import { useRequest } from '@wren/mobile-ui';
import { useCallback, useEffectEvent } from 'react';
import { useTranslation } from 'react-i18next';
import { useSelector } from 'react-redux';
import { selectors } from '#/core/store/address';
import { useTellFailure } from '#/screens/telehealth/steps/useTellFailure';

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

/** The pharmacies near the stored address, nearest first. */
export const usePharmacySearch = () => {
  const { t } = useTranslation('screen-Telehealth-PreVisit-TelehealthPharmacySearch');
  const { postalCode, lat, lng } = useSelector(selectors.addressSelector);

  const search = useCallback(async () => {
    if (!postalCode && !(lat && lng)) return [];
    resumeSigningIn();
    const found = await (postalCode ? searchByZipCode(postalCode) : searchByPosition(lat, lng));
    return [...found].sort((one, other) => one.distance - other.distance);
  }, [postalCode, lat, lng]);
  const result = useRequest(search);
  const { error, loading, refetch } = result;

  useTellFailure(error, t('toast.fetchError'));

  // An earlier list stays after a failure, without "Try again": choosing the same address again must search again.
  const searchAgain = useEffectEvent(() => {
    if (error && !loading) void refetch();
  });
  useFocusEffect(useCallback(() => searchAgain(), []));

  return result;
};
