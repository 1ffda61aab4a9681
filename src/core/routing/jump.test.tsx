/*
 * Tests `jump` and `closeAll` on a reduced copy of the app's nesting: tabs inside a modal stack
 * inside a root stack. Every test mounts the tree afresh on the shared `container`, moves through
 * it with `go`, and compares the navigation state as a compact string. A screen can be made to
 * resist its removal, as one with unsaved text does.
 */
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import {
  createStaticNavigation,
  type NavigationState,
  type PartialState,
  usePreventRemove,
  useRoute,
} from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, render } from '@testing-library/react-native';
import { closeAll, container, jump, jumpWithin } from './jump';

/**
 * The name of the screen that refuses to be removed. Screens read it while rendering, so a test
 * sets it before that screen opens.
 */
let unsaved: string | undefined;
const held = jest.fn();

const Screen = () => {
  const { name } = useRoute();
  usePreventRemove(name === unsaved, held);
  return null;
};

const HomeStack = createStackNavigator({ screens: { Dashboard: Screen } });
const ProfileStack = createStackNavigator({
  screens: { ProfileHome: Screen, AccountSettings: Screen, ForgotPassword: Screen },
});
/**
 * ProfileStack is both a tab here and a route of ModalStack below, so its screens can be reached
 * by two paths.
 */
const BottomTabs = createBottomTabNavigator({ screens: { HomeStack, MyHealthHome: Screen, ProfileStack } });
const OnboardingStack = createStackNavigator({ screens: { OnboardingStatus: Screen } });
const ModalStack = createStackNavigator({
  screens: {
    BottomTabs,
    ProfileStack,
    OnboardingStack,
    UrgentCareFacilities: Screen,
    UrgentCareFacility: Screen,
  },
});
const Root = createStackNavigator({ screens: { ModalStack, SetAddress: Screen } });
const Navigation = createStaticNavigation(Root);
jumpWithin(Root);

/** "*" marks each navigator's focused route. */
const shape = (state?: NavigationState | PartialState<NavigationState>): string =>
  state?.routes
    .map(({ name, state: inner }, index) => {
      // A partial state may have no `index`; then none of its routes is marked.
      const mark = index === state.index ? '*' : '';
      return `${mark}${name}${inner ? `(${shape(inner)})` : ''}`;
    })
    .join(' ') ?? '';
/**
 * Descends from the root through ModalStack and BottomTabs, which are first in their stacks, to
 * the state of the tabs.
 */
const tabs = () => shape(container.getRootState()?.routes[0].state?.routes[0].state);
const go = (...[screen, params]: Parameters<typeof jump>) => act(() => jump(screen, params));

/**
 * `closeAll` dispatches before its first `await`, so a synchronous `act` covers the state change;
 * the promise is handed out for the test to await.
 */
const closing = () => {
  let end: Promise<boolean> | undefined;
  act(() => {
    end = closeAll();
  });
  return end;
};

beforeEach(() => {
  unsaved = undefined;
  held.mockClear();
  render(<Navigation ref={container as never} />);
});

it('reaches any screen and leaves the other tabs as they are', () => {
  go('AccountSettings');
  // The profile tab had never been opened, so its initial screen, ProfileHome, was put beneath the
  // target.
  expect(tabs()).toBe('HomeStack(*Dashboard) MyHealthHome *ProfileStack(ProfileHome *AccountSettings)');
  go('ForgotPassword');
  go('SetAddress', { navigationFrom: 'Dashboard' });
  expect(container.getCurrentRoute()?.params).toEqual({ navigationFrom: 'Dashboard' });
  // Pops SetAddress from the root stack and switches tabs, while the profile tab keeps its three
  // screens.
  go('Dashboard');
  expect(shape(container.getRootState())).toBe(
    '*ModalStack(*BottomTabs(*HomeStack(*Dashboard) MyHealthHome ProfileStack(ProfileHome AccountSettings *ForgotPassword)))',
  );
});

it('closes several stacks above the tabs at once', async () => {
  go(['ModalStack', 'ProfileStack', 'AccountSettings']);
  go('OnboardingStatus');
  go('Dashboard');
  await act(() => new Promise(resolve => setTimeout(resolve)));
  expect(container.getCurrentRoute()?.name).toBe('Dashboard');
});

it('puts the screen of a second jump above that of the first', async () => {
  // Both jumps fall into one tick. The second finds the first under way and retries from a timer,
  // so it builds on the new state instead of replacing it.
  act(() => {
    jump('UrgentCareFacilities');
    jump('UrgentCareFacility', { id: 1 });
  });
  await act(() => new Promise(resolve => setTimeout(resolve)));
  expect(shape(container.getRootState())).toMatch(/UrgentCareFacilities \*UrgentCareFacility\)$/);
});

it('tells two routes of the same name apart by their parent navigators', () => {
  // The path selects the ProfileStack above the tabs. Nothing is put beneath AccountSettings
  // there, as that happens only in tabs, and the tab of the same name stays unopened.
  go(['ModalStack', 'ProfileStack', 'AccountSettings']);
  expect(shape(container.getRootState())).toBe(
    '*ModalStack(BottomTabs(*HomeStack(*Dashboard) MyHealthHome ProfileStack) *ProfileStack(*AccountSettings))',
  );
});

it('is blocked by a screen with unsaved text', () => {
  unsaved = 'UrgentCareFacility';
  go('UrgentCareFacilities');
  go('UrgentCareFacility', { id: 1 });
  // Reaching Dashboard would pop both screens above the tabs; the upper one refuses, so the whole
  // jump is dropped.
  go('Dashboard');
  expect(held).toHaveBeenCalledTimes(1);
  expect(container.getCurrentRoute()?.name).toBe('UrgentCareFacility');
});

it('does nothing for an unknown screen name', () => {
  const warn = jest.spyOn(console, 'warn').mockImplementation();
  const before = shape(container.getRootState());
  // The cast gets a name past the type check that the tree doesn't have.
  go('composeMessage' as 'Dashboard');
  expect(shape(container.getRootState())).toBe(before);
  expect(warn).toHaveBeenCalledWith('No screen to jump to: composeMessage');
});

it('closes all screens, unless one prevents its removal', async () => {
  go('ForgotPassword');
  go('UrgentCareFacilities');
  expect(await closing()).toBe(true);
  // The profile tab had been opened, so it is reset to its first screen; MyHealthHome never had a
  // state of its own and gets none.
  expect(shape(container.getRootState())).toBe(
    '*ModalStack(*BottomTabs(*HomeStack(*Dashboard) MyHealthHome ProfileStack(*ProfileHome)))',
  );
  unsaved = 'UrgentCareFacilities';
  go('UrgentCareFacilities');
  // The focused route keeps its key when the removal is prevented, which is how `closeAll` can
  // tell.
  expect(await closing()).toBe(false);
});
