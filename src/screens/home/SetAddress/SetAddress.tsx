import { secureRandom } from '@wren/device';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { useSelector } from 'react-redux';
import { ListItem, Text } from '#/components/base';
import { Alert } from '#/components/partial/Alert';
import { usePending } from '#/components/partial/usePending';
import { colors, spacing } from '#/components/theme';
import { usePatientDemographics } from '#/core/account/demographics.serviceLayer';
import { findPlace, type PlaceSuggestion } from '#/core/places/mapService';
import { usePlaceAutocomplete } from '#/core/places/usePlaceAutocomplete';
import { useRouteParams } from '#/core/routing';
import { selectors } from '#/core/store/address';
import { selectors as authSelectors } from '#/core/store/auth';
import { useDebounce } from '#/core/useDebounce';
import { AddressField } from './AddressField';
import { CurrentLocation } from './CurrentLocation';
import { HomeAddress } from './HomeAddress';
import { reportPress } from './reportPress';
import { useApplyPlace, VIRTUAL_CARE } from './useApplyPlace';
import { useErrorToast } from './useErrorToast';

const TYPING_PAUSE = 500;

/** Lets the patient choose the care-search address. */
export const SetAddress = () => {
  const { t } = useTranslation('screen-SetAddress');
  const { initialAddress, navigationFrom = '' } = useRouteParams<'SetAddress'>();
  const savedAddress = useSelector(selectors.addressStreetCityStateSelector);
  const isSignedIn = useSelector(authSelectors.isAuthenticatedSelector);
  const { data: patientData } = usePatientDemographics({ skip: !isSignedIn });
  const demographics = isSignedIn && patientData?.patient?.demographics;

  const [text, setText] = useState(initialAddress ?? savedAddress);
  const [input, setInputLater] = useDebounce(text, TYPING_PAUSE);
  // Groups the requests of one autocomplete session.
  const [sessionToken, setSessionToken] = useState(secureRandom.uuid);
  const { data: suggestions, loading, hasError } = usePlaceAutocomplete({ input, sessionToken });
  const { isPending: isApplying, track } = usePending();
  const applyPlace = useApplyPlace();
  const showError = useErrorToast();

  const changeText = (next: string) => {
    setText(next);
    setInputLater(next);
  };

  const choose = async ({ description, place_id }: PlaceSuggestion) => {
    reportPress('Location', description);
    const place = await findPlace(place_id, { sessiontoken: sessionToken }).catch(() => undefined);
    if (place) return applyPlace(place);
    showError('changeAddressError');
    setSessionToken(secureRandom.uuid());
  };

  return (
    <SafeAreaView edges={['bottom', 'left', 'right']} style={styles.screen}>
      {VIRTUAL_CARE.includes(navigationFrom) && (
        <Alert>
          <Text>{t('regulatoryReasons')}</Text>
        </Alert>
      )}
      <AddressField value={text} onChangeText={changeText} />
      <ScrollView keyboardDismissMode="on-drag" keyboardShouldPersistTaps="handled">
        {suggestions.length === 0 && (
          <View>
            <CurrentLocation onFound={applyPlace} />
            {demographics && <HomeAddress address={demographics} onFound={applyPlace} />}
          </View>
        )}
        {suggestions.map(suggestion => (
          <ListItem
            key={suggestion.place_id}
            showChevron={false}
            disabled={isApplying}
            onPress={() => track(choose(suggestion))}
          >
            <Text>{suggestion.description}</Text>
          </ListItem>
        ))}
        {text !== '' && !loading && hasError && (
          <Alert variant="warning" style={styles.noMatch}>
            <Text>{t('error')}</Text>
          </Alert>
        )}
      </ScrollView>
    </SafeAreaView>
  );
};

const styles = StyleSheet.create({
  screen: {
    flex: 1,
    gap: spacing.standard,
    paddingHorizontal: spacing.gutter,
    backgroundColor: colors.backgroundPrimary,
  },
  noMatch: { marginTop: spacing.standard },
});
