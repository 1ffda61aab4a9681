/*
 * Shows one logo card for each scheduler and leaves messaging through the app-level navigate
 * action when one is pressed. The cards are built from a constant table, so a scheduler is added
 * or changed there.
 */
import { View } from 'react-native';
import { withScrollAnimation } from '../../../../chrome';
import { NavigationMap, useAppActions } from '../../../../contract';
import { SvgAssets } from '../../../../pictures';
import { useMessagingEvent } from '../../useMessagingEvent';
import { ButtonCardList } from '../page/ButtonCardList';
import { ChoicePage } from '../page/ChoicePage';

/**
 * The route value serves as the card id, the accessibility label and the value in the analytics
 * event, so changing it affects all three. It plays no part in the navigation, which uses
 * destination and navigationFrom.
 */
const schedulers = [
  {
    route: 'Oriole',
    logo: SvgAssets.LogoOrioleWithText,
    testID: 'oriole-scheduler',
    destination: 'UrgentCareFacilities',
    navigationFrom: 'Messaging',
  },
  {
    route: 'Kestrel',
    logo: SvgAssets.LogoKestrelMDWithText,
    testID: 'kestrelmd-scheduler',
    destination: 'SetAddress',
    navigationFrom: 'Dashboard_ScheduleVisit',
  },
];

export const SelectSchedulerScreen = withScrollAnimation(() => {
  const recordEvent = useMessagingEvent();
  const { navigate } = useAppActions();

  // The cards show only a logo, so the label is what tells a screen reader which scheduler it is.
  const items = schedulers.map(({ route, logo: Logo, testID, destination, navigationFrom }) => ({
    id: route,
    children: (
      <View style={{ alignItems: 'center' }}>
        <Logo width={64} height={64} />
      </View>
    ),
    pressableProps: { testID, 'aria-label': route },
    onPress: () => {
      recordEvent('routeToScheduler', { route });
      navigate(new NavigationMap(destination, new Map([['navigationFrom', navigationFrom]])).toJson());
    },
  }));

  return (
    <ChoicePage>
      <ButtonCardList items={items} />
    </ChoicePage>
  );
});
