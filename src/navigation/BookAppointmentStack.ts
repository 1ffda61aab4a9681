import { createStackNavigator } from '@react-navigation/stack';
import { booking } from '#/screens';
import { searchHeader, singleProviderHeader } from './bookingHeaders';
import { backHeader } from './headers';
import { noHeader, screenLayout } from './options';

/** The booking flow, from the slot list to the confirmation. */
export const BookAppointmentStack = createStackNavigator({
  screenOptions: backHeader,
  screenLayout,
  screens: {
    PrimaryCareProviderSearch: booking.screen('PrimaryCareProviderSearch'),
    ProviderAvailabilitySearch: {
      screen: booking.screen('ProviderAvailabilitySearch'),
      options: searchHeader,
    },
    ProviderAvailabilities: {
      screen: booking.screen('ProviderAvailabilities'),
      options: singleProviderHeader,
    },
    VisitReason: booking.screen('VisitReason'),
    ConfirmDetails: booking.screen('ConfirmDetails'),
    BookingConfirmed: { screen: booking.screen('BookingConfirmed'), options: noHeader },
  },
});
