import { createStackNavigator, type StackNavigationOptions } from '@react-navigation/stack';
import { WuiIcon } from '@wren/mobile-ui';
import { Pressable, StyleSheet } from 'react-native';
import { DefaultStackNavigator, useHeaderOptions } from '../../chrome';
import { SvgAssets } from '../../pictures';
import { CancellationErrorScreen } from './cancellation/CancellationErrorScreen';
import { VisitScreen } from './detail/VisitScreen';
import { UpcomingVisitsScreen } from './lists/UpcomingVisitsScreen';
import { VisitsView } from './lists/VisitsView';
import { type VisitsRouteParams, VisitsStackRoutes } from './routes';
import { WebViewScreen } from './WebViewScreen';

const { Screen } = createStackNavigator<VisitsRouteParams>();

const untitled: StackNavigationOptions = { headerTitle: '', headerRight: undefined };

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

const CloseControl = ({ onPress }: { onPress: () => void }) => (
  <Pressable role="button" aria-label="Close" onPress={onPress} style={styles.close}>
    <WuiIcon.Simple src={SvgAssets.Close} iconSize="size-24" />
  </Pressable>
);

/** The next visits as a page, and what opens from there. */
export const UpcomingVisitsStackNavigator = () => {
  const { getScreenOptions } = useHeaderOptions();
  return (
    <DefaultStackNavigator
      screenOptions={({ navigation }) =>
        getScreenOptions(navigation, { headerRight: () => <CloseControl onPress={navigation.goBack} /> })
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

/** All visits, and what opens from there. */
export const VisitsStackNavigator = () => (
  <DefaultStackNavigator>
    {myVisits}
    {visit}
    {webPage}
    {cancellationError}
  </DefaultStackNavigator>
);

/** One visit, and what opens from there. */
export const VisitStackNavigator = () => (
  <DefaultStackNavigator>
    {visit}
    {webPage}
    {cancellationError}
  </DefaultStackNavigator>
);

/** A page that a host opens by its address. */
export const VisitsWebViewStackNavigator = () => <DefaultStackNavigator>{webPage}</DefaultStackNavigator>;

const styles = StyleSheet.create({
  close: { minWidth: 44, minHeight: 44, alignItems: 'center', justifyContent: 'center' },
});
