import { useTranslation } from 'react-i18next';
import { Image, StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import { onboardingLocation } from '#/asset/img/index.generated';
import { Button, ErrorText, Icon, Text, TextDivider, TextInput } from '#/components/base';
import { FormFrame } from '#/components/forms/FormFrame';
import { spacing } from '#/components/theme';
import { extractAddress } from '#/core/places/extractAddress';
import type { PlaceDetails } from '#/core/places/mapService';
import { useGeocode } from '#/core/places/useGeocode';
import { isIos } from '#/core/platform';
import { jump } from '#/core/routing';
import { actions, selectors } from '#/core/store/address';
import { useThunkDispatch } from '#/core/store/useThunkDispatch';
import { errorToast, useToasts } from '#/core/toasts';
import { useDebounce } from '#/core/useDebounce';
import { useCurrentPlace } from '#/hooks/useCurrentPlace';
import { Matches } from './Matches';

const PAUSE_IN_TYPING = 800;

/** Asks where the patient lives, so that care can be searched near them. */
export const OnboardingLocation = () => {
  const { t } = useTranslation('screen-Onboarding-OnboardingLocation');
  const dispatch = useThunkDispatch();
  const { showToast } = useToasts();
  const savedAddress = useSelector(selectors.addressStreetCitySelector);
  const [sought, setSought] = useDebounce(savedAddress, PAUSE_IN_TYPING);
  const search = useGeocode(sought);

  const handlePressAddress = ({ address_components, geometry }: PlaceDetails) => {
    dispatch(actions.setAddress(extractAddress(address_components, geometry)));
    jump('Dashboard');
  };

  const { isLocating, locate } = useCurrentPlace({
    onFound: handlePressAddress,
    onFailure: reason => showToast(errorToast(t(reason))),
  });

  return (
    <FormFrame extraScrollHeight={isIos ? 100 : 200}>
      <Text variant="title1" role="heading" textAlign="center">
        {t('title')}
      </Text>
      <Text color="textSecondary" textAlign="center" style={styles.description}>
        {t('description')}
      </Text>
      <Button title={t('currentLocation')} isLoading={isLocating} onPress={locate} />
      <TextDivider label={t('or')} marginVertical="standard" />
      <TextInput
        aria-label={t('locationPlaceholder')}
        placeholder={t('locationPlaceholder')}
        defaultValue={savedAddress}
        onChangeText={setSought}
        returnKeyType="search"
        autoComplete="street-address"
        textContentType="addressCityAndState"
        before={<Icon name="map-pin" color="brandPrimary" />}
        style={styles.address}
      />
      {!search.loading && <Matches places={search.data} onChoose={handlePressAddress} />}
      {search.hasError && <ErrorText variant="body1">{t('error')}</ErrorText>}
      <Image source={onboardingLocation} alt="" style={styles.picture} />
    </FormFrame>
  );
};

const styles = StyleSheet.create({
  description: { marginTop: spacing.condensed, marginBottom: spacing.gutter },
  address: { marginBottom: spacing.condensed },
  // Full-bleed at the bottom of the screen.
  picture: {
    alignSelf: 'stretch',
    width: 'auto',
    height: 300,
    margin: -spacing.gutter,
    marginTop: 'auto',
  },
});
