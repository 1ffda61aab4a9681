/*
 * Lists the urgent-care centres within a fixed radius of the saved address. The stored position
 * feeds the facilities query, and its outcome picks the view: a spinner, an error notice alone, or
 * a warning followed by a card for each centre. Pressing a card reports the press, then opens the
 * details screen by id. The virtual-care footer ends the list only while the telehealth sign-in
 * holds.
 */
import { useTranslation } from 'react-i18next';
import { useSelector } from 'react-redux';
import { Flex, RootView, Text } from '#/components/base';
import { ScreenSpinner } from '#/components/base/ScreenSpinner';
import { Alert, UrgentCareLocationCard } from '#/components/partial';
import { AnalyticsSource, AnalyticsUserFlow } from '#/core/analytics/interactionEvents';
import { pressReporter } from '#/core/analytics/pressReporter';
import { useQueryFacilities } from '#/core/facilities/facilities.host';
import { jump } from '#/core/routing';
import { FacilityOrg } from '#/core/schema/enumerations';
import { selectors as address } from '#/core/store/address';
import { selectors as telehealth } from '#/core/store/telehealth';
import { VirtualCareFooter } from './VirtualCareFooter';

const RADIUS_IN_MILES = 50;

const reportPress = pressReporter(AnalyticsUserFlow.FIND_ORIOLE, AnalyticsSource.URGENT_CARE_FACILITIES);

const openFacility = (id: string) => {
  reportPress('Facility', { facility_id: id });
  jump('UrgentCareFacility', { id });
};

/** The urgent-care centres around the saved address. */
export const UrgentCareFacilities = () => {
  const { t } = useTranslation('screen-UrgentCareFacilities');
  const { t: tError } = useTranslation('partial-ErrorMessage');
  const position = useSelector(address.addressLatLngSelector);
  const hasTelehealth = useSelector(telehealth.isAmwellAuthenticatedSelector);
  // When `isWaitOutdated` is set, each card gets null as its wait time; that prop stands after the
  // spread, so it overrides the facility's own value.
  const { data, loading, error, isWaitOutdated } = useQueryFacilities({
    ...position,
    radius: RADIUS_IN_MILES,
    org: FacilityOrg.ORL,
  });

  if (loading) {
    return <ScreenSpinner />;
  }
  // An error hides the cards and footer even if `data` still holds centres. An empty result
  // without an error leaves the warning and disclaimer, plus the footer if it applies.
  return (
    <RootView>
      <Alert variant="warning" icon="alert-circle">
        {/* On its own, the error text reads as if no centre were nearby. */}
        {error && <Text variant="body1Bold">{tError('somethingWentWrong')}</Text>}
        <Text>{t(error ? 'error' : 'warning')}</Text>
      </Alert>
      {!error && (
        <>
          <Flex marginVertical="standard">
            <Text variant="body2" color="textSecondary">
              {t('disclaimer')}
            </Text>
          </Flex>
          {data?.facilities.map(facility => (
            <UrgentCareLocationCard
              key={facility.id}
              {...facility}
              waitTimeSeconds={isWaitOutdated ? null : facility.waitTimeSeconds}
              onPress={() => openFacility(facility.id)}
            />
          ))}
          {hasTelehealth && <VirtualCareFooter />}
        </>
      )}
    </RootView>
  );
};
