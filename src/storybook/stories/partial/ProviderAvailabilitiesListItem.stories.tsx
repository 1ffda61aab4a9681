/*
 * Shows two availability items one above the other: the first has a photo, two time slots and no
 * provider handler, the second has no photo, six slots and a logged provider press. Small builders
 * produce the slots and provider details, so that the story itself spells out only what differs.
 */
import { View } from 'react-native';
import { Flex, Text } from '#/components/base';
import { ProviderAvailabilitiesListItem } from '#/components/partial';
import type { TimeSlot } from '#/core/booking/availabilities.host';
import { action, storiesOf, toggle } from '#/storybook/runtime';

/**
 * An inline picture, so the item with a photo needs no network; encodeURIComponent escapes the
 * characters that a data URI can't hold as they are, such as # and <.
 */
const PHOTO = `data:image/svg+xml,${encodeURIComponent(
  '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 90 90"><path d="M0 0h90v90H0z" fill="#d7e8ee"/><g fill="#0b4f6c"><circle cx="45" cy="36" r="16"/><circle cx="45" cy="90" r="32"/></g></svg>',
)}`;

/**
 * Shared by the slots of both items, which keeps their ids distinct. It isn't reset between
 * renders: the first pass hands out "1" and "2", then "3" to "8", and the next pass starts at "9".
 */
let nextId = 1;

/**
 * Only the id and startAtUtc vary from slot to slot; the displayed date and time fields are fixed.
 */
const buildTimeSlot = (): TimeSlot => ({
  availabilityId: String(nextId++),
  startAtUtc: new Date().toISOString(),
  date: '2022-09-21',
  startTime: '11:11:11',
  appointmentTypeId: '',
  calendarId: '',
  endTime: '',
  endAtUtc: '',
});

/**
 * Array.from calls the builder once per position, so each slot is a new object with its own id.
 */
const buildTimeSlots = (count: number) => Array.from({ length: count }, buildTimeSlot);

/**
 * Fills in the details that the items have in common. photoUrl is null here, and the first item
 * overrides it by setting PHOTO after the spread.
 */
const provider = (
  firstName: string,
  lastName: string,
  primarySpecialtyName: string,
  shortAddress: string,
) => ({
  id: '2',
  athenaId: '2',
  firstName,
  lastName,
  nameWithDesignations: `${firstName} ${lastName}, MD`,
  primarySpecialtyName,
  shortAddress,
  photoUrl: null,
  latitude: null,
  longitude: null,
});

storiesOf('Partial').add('ProviderAvailabilitiesListItem', () => {
  // Spread into both items, so they get the same flag and the same slot handler.
  const shared = {
    isVirtualCare: toggle('isVirtualCare (first ListItem)', false),
    onPressAvailabilitySlot: action('onPressAvailabilitySlot'),
  };

  return (
    <View style={{ width: '100%' }}>
      <Flex gap={4} padding={4}>
        <Text variant="title3">No `onPressProvider`</Text>
        <ProviderAvailabilitiesListItem
          {...shared}
          availability={{
            date: '2021-02-04',
            calendarId: '1123232',
            providerDetails: {
              ...provider('Nora', 'Ellison', 'Family Medicine', '410 N Central Ave'),
              photoUrl: PHOTO,
            },
            timeSlots: buildTimeSlots(2),
          }}
        />
      </Flex>
      <Flex gap={4} padding={4}>
        <Text variant="title3">With `onPressProvider`</Text>
        <ProviderAvailabilitiesListItem
          {...shared}
          availability={{
            date: '2021-02-04',
            calendarId: '1123234',
            providerDetails: provider('Owen', 'Prescott', 'Internal Medicine', '88 W Roosevelt St'),
            timeSlots: buildTimeSlots(6),
          }}
          onPressProvider={action('onPressProvider')}
        />
      </Flex>
    </View>
  );
});
