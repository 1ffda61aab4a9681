/*
 * Defines the visits screens once and combines them into four stack navigators, one for each place
 * where a host can enter. Each stack holds its entry screen and the screens that can be reached
 * from there, down to a single web page. The screens are shared elements, so a change to one
 * applies to each stack that lists it.
 */
import { createStackNavigator, type StackNavigationOptions } from '@react-navigation/stack';
import { DefaultStackNavigator } from '../../chrome/DefaultStackNavigator';
import { HeaderCloseButton } from '../../chrome/HeaderCloseButton';
import { useHeaderOptions } from '../../chrome/headerOptions';
import { CancellationErrorScreen } from './cancellation/CancellationErrorScreen';
import { VisitScreen } from './detail/VisitScreen';
import { UpcomingVisitsScreen } from './lists/UpcomingVisitsScreen';
import { VisitsView } from './lists/VisitsView';
import { type VisitsRouteParams, VisitsStackRoutes } from './routes';
import { WebViewScreen } from './WebViewScreen';

const { Screen } = createStackNavigator<VisitsRouteParams>();

/**
 * The explicit undefined matters: a screen's own options override the navigator's, so this removes
 * the close button that the upcoming visits stack sets by default.
 */
const untitled: StackNavigationOptions = { headerTitle: '', headerRight: undefined };

/**
 * These are elements and not wrapper components, because React Navigation accepts only screens,
 * groups and fragments as a navigator's children.
 */
const upcomingVisits = (
  <Screen
    name={VisitsStackRoutes.UpcomingVisits}
    component={UpcomingVisitsScreen}
    options={{ title: 'Upcoming visits' }}
  />
);
const myVisits = (
  <Screen name={VisitsStackRoutes.LandingScreen} component={VisitsView} options={{ title: 'My visits' }} />
);
const visit = <Screen name={VisitsStackRoutes.DetailScreen} component={VisitScreen} options={untitled} />;
const webPage = (
  <Screen name={VisitsStackRoutes.WebViewScreen} component={WebViewScreen} options={untitled} />
);
const cancellationError = (
  <Screen
    name={VisitsStackRoutes.AppointmentCancellationError}
    component={CancellationErrorScreen}
    options={untitled}
  />
);

/** The upcoming visits screen, and the screens it opens. */
export const UpcomingVisitsStackNavigator = () => {
  const { getScreenOptions } = useHeaderOptions();
  return (
    <DefaultStackNavigator
      screenOptions={({ navigation }) =>
        getScreenOptions(navigation, {
          // Shows on the upcoming visits and "My visits" screens, which leave `headerRight` alone.
          // On the stack's first screen `goBack` has nothing to pop here, so a parent navigator
          // handles it.
          headerRight: () => <HeaderCloseButton onPress={navigation.goBack} />,
        })
      }
    >
      {upcomingVisits}
      {myVisits}
      {visit}
      {webPage}
      {cancellationError}
    </DefaultStackNavigator>
  );
};

/** The visits list, and the screens it opens. */
export const VisitsStackNavigator = () => (
  <DefaultStackNavigator>
    {myVisits}
    {visit}
    {webPage}
    {cancellationError}
  </DefaultStackNavigator>
);

/** The visit detail screen, and the screens it opens. */
export const VisitStackNavigator = () => (
  <DefaultStackNavigator>
    {visit}
    {webPage}
    {cancellationError}
  </DefaultStackNavigator>
);

/** A web page that a host opens by URL. */
export const VisitsWebViewStackNavigator = () => <DefaultStackNavigator>{webPage}</DefaultStackNavigator>;
