import { memo } from 'react';
import { useTranslation } from 'react-i18next';
import {
  Platform,
  Pressable,
  ScrollView,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { Flex, Icon, Text } from '#/components/base';
import { ProviderListItem } from '#/components/partial/ProviderListItem';
import { colors, spacing } from '#/components/theme';
import type { Availability } from '#/core/booking/availabilities.host';
import { formatSlotStart } from '#/core/booking/formatSlot';
import { useMilesAway } from '#/core/places/useMilesAway';

export interface SlotProps {
  onPressAvailabilitySlot: (availabilityId: string, availability: Availability) => void;
  availabilitySlotsDisabled?: boolean;
}

interface ProviderAvailabilitiesListItemProps extends SlotProps {
  availability: Availability;
  onPressProvider?: (providerId: string) => void;
  isVirtualCare?: boolean;
  /** The list's horizontal padding, which the row of slots scrolls across. */
  inset?: number;
  style?: StyleProp<ViewStyle>;
}

const VirtualCareBadge = () => {
  const { t } = useTranslation('partial-ProviderAvailabilitiesListItem');

  return (
    <Flex flexDirection="row" alignItems="center" gap={1}>
      <Icon name="filled-video" size={16} />
      <Text variant="body2" color="brandSecondary">
        {t('virtualCareBadge')}
      </Text>
    </Flex>
  );
};

const Location = ({ provider }: { provider: Availability['providerDetails'] }) => {
  const { t } = useTranslation('partial-ProviderAvailabilitiesListItem');
  const miles = useMilesAway({ lat: provider?.latitude, lng: provider?.longitude }) ?? 0;

  return (
    <>
      {miles > 0 && (
        <Text variant="body2" color="textSecondary">
          {t('milesAway', { miles })}
        </Text>
      )}
      <Flex flexDirection="row" alignItems="center" gap={1}>
        <Icon name="map-pin" size={16} />
        <Text variant="body2" color="textSecondary" style={styles.address}>
          {provider?.shortAddress}
        </Text>
      </Flex>
    </>
  );
};

/** One provider's open slots on one day. */
export const ProviderAvailabilitiesListItem = memo(
  ({
    availability,
    onPressAvailabilitySlot,
    onPressProvider,
    availabilitySlotsDisabled = false,
    isVirtualCare = false,
    inset = 0,
    style,
  }: ProviderAvailabilitiesListItemProps) => {
    const { providerDetails: provider, timeSlots } = availability;

    return (
      <View style={style}>
        <ProviderListItem
          name={provider?.nameWithDesignations ?? ''}
          photoUrl={provider?.photoUrl ?? undefined}
          specialty={provider?.primarySpecialtyName ?? undefined}
          subtitle={isVirtualCare ? <VirtualCareBadge /> : <Location provider={provider} />}
          onPress={onPressProvider && (() => onPressProvider(provider?.id ?? ''))}
        />
        <ScrollView
          horizontal
          // A mouse can't swipe, so it needs the scrollbar.
          showsHorizontalScrollIndicator={Platform.OS === 'web'}
          style={{ marginTop: spacing.standard, marginHorizontal: -inset }}
          contentContainerStyle={{ gap: spacing.condensed, paddingHorizontal: inset }}
        >
          {timeSlots.map((slot, index) => (
            <Pressable
              key={slot.availabilityId ?? index}
              role="button"
              disabled={availabilitySlotsDisabled}
              onPress={() => onPressAvailabilitySlot(slot.availabilityId ?? '', availability)}
              style={({ pressed }) => [
                styles.slot,
                pressed && styles.pressed,
                availabilitySlotsDisabled && styles.disabled,
              ]}
            >
              <Text variant="body1Bold" color="brandPrimary">
                {formatSlotStart(slot, 'h:mm a')}
              </Text>
            </Pressable>
          ))}
        </ScrollView>
      </View>
    );
  },
);

const styles = StyleSheet.create({
  address: { flexShrink: 1 },
  slot: {
    minHeight: 44,
    justifyContent: 'center',
    paddingVertical: spacing.condensed,
    paddingHorizontal: spacing.standard,
    borderWidth: 1.5,
    borderRadius: 12,
    borderColor: colors.objectSubtle,
  },
  pressed: { backgroundColor: colors.objectSubtle },
  disabled: { opacity: 0.5 },
});
