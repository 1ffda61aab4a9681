import type { StackHeaderProps } from '@react-navigation/stack';
import { useScreenTitle } from '@wren/mobile-ui';
import { type ReactNode, useEffect } from 'react';
import { useTranslation } from 'react-i18next';
import { Pressable, StyleSheet, useWindowDimensions, View } from 'react-native';
import { type Edge, SafeAreaView } from 'react-native-safe-area-context';
import { useSelector } from 'react-redux';
import { BlurView, Flex, Icon, IconButton, Text } from '#/components/base';
import type { GlyphName } from '#/components/base/Icon';
import { spacing } from '#/components/theme';
import { AnalyticsSource, AnalyticsUserFlow } from '#/core/analytics/interactionEvents';
import { pressReporter } from '#/core/analytics/pressReporter';
import { useAvailabilitySearch } from '#/core/booking/availabilitySearch';
import { isIos } from '#/core/platform';
import { jump, useGoBack } from '#/core/routing';
import { actions, selectors } from '#/core/store/address';
import { useThunkDispatch } from '#/core/store/useThunkDispatch';

const reportPress = pressReporter(
  AnalyticsUserFlow.GET_VIRTUAL_URGENT_CARE,
  AnalyticsSource.TELEHEALTH_PROVIDERS,
);

interface AddressHeaderProps
  extends Pick<StackHeaderProps, 'navigation' | 'route'>,
    Partial<Pick<StackHeaderProps, 'back'>> {
  edges?: readonly Edge[];
  icon?: GlyphName;
  accessoryView?: ReactNode;
}

const ADDRESS_LENGTH = 18;
const ROOM_BESIDE_ADDRESS = 200;

const titles = {
  UrgentCareFacilities: 'urgentCareTitle',
  TelehealthProviders: 'telehealthProvidersTitle',
  TelehealthPharmacySearch: 'telehealthPharmacySearch',
} as const;

const titleOf = (routeName: string) =>
  routeName in titles ? titles[routeName as keyof typeof titles] : 'defaultTitle';

/** The header of location-based searches: shows the current address and lets the patient change it. */
export const AddressHeader = ({
  navigation,
  route,
  back,
  edges = ['top', 'right', 'left'],
  icon = 'arrow-left',
  accessoryView,
}: AddressHeaderProps) => {
  const { t } = useTranslation('partial-AddressHeader');
  const { width } = useWindowDimensions();
  const dispatch = useThunkDispatch();
  const goBack = useGoBack();
  const title = useScreenTitle<View>();
  const street = useSelector(selectors.addressFirstLineSelector);
  const city = useSelector(selectors.addressCitySelector);
  const { telehealthFilter } = useAvailabilitySearch();
  const hasFilter = Boolean(telehealthFilter.gender ?? telehealthFilter.language);

  useEffect(() => {
    const load = () => dispatch(actions.addressLoad());
    load();
    return navigation.addListener('focus', load);
  }, [dispatch, navigation]);

  const openFilters = () => {
    reportPress('Filter (icon)');
    jump('TelehealthProviderFilter');
  };

  const place = (
    <Pressable
      // The list of open times takes the focus itself.
      ref={route.name === 'ProviderAvailabilitySearch' ? undefined : title}
      role="button"
      accessibilityHint={t('accessibility.changeSearchLocation')}
      onPress={() => jump('SetAddress', { navigationFrom: route.name })}
    >
      <Text variant="body2" color="textSecondary" textAlign="center">
        {t(titleOf(route.name))}
      </Text>
      <Flex flexDirection="row" alignItems="center" justifyContent="center">
        <Text variant="body1Bold" numberOfLines={1} style={{ maxWidth: width - ROOM_BESIDE_ADDRESS }}>
          {(street || city).slice(0, ADDRESS_LENGTH) || t('noAddressSet')}
        </Text>
        <Icon name="chevron-down" size={12} style={styles.chevron} />
      </Flex>
    </Pressable>
  );

  const centre = () => {
    if (route.name === 'UrgentCareFacility') return null;
    if (route.name !== 'Appointments') return place;
    return (
      <Text variant="body1Bold" role="heading" textAlign="center">
        {t('allVisits')}
      </Text>
    );
  };

  return (
    <SafeAreaView edges={edges}>
      {isIos && <BlurView />}
      <Flex alignItems="center" justifyContent="center" padding={4} style={styles.row}>
        {back && (
          <IconButton
            icon={icon}
            size="small"
            variant="secondary"
            hitSlop={10}
            aria-label={t('goBack')}
            onPress={goBack}
            style={[styles.button, styles.left]}
          />
        )}
        {centre()}
        {route.name === 'TelehealthProviders' && (
          <IconButton
            icon="sliders"
            size="small"
            variant={hasFilter ? 'secondaryInverse' : 'secondary'}
            hitSlop={10}
            aria-label={t('accessibility.showFilters')}
            onPress={openFilters}
            style={[styles.button, styles.right]}
          />
        )}
        {accessoryView && <View style={styles.accessory}>{accessoryView}</View>}
      </Flex>
    </SafeAreaView>
  );
};

const styles = StyleSheet.create({
  row: { minHeight: 86 },
  button: { position: 'absolute', marginHorizontal: 20 },
  left: { left: 0 },
  right: { right: 0 },
  accessory: { position: 'absolute', right: spacing.gutter },
  chevron: { marginLeft: spacing.standard },
});
