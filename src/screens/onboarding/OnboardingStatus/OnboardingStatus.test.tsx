/*
 * Runs the status screen in a small real navigator and checks its buttons and where the first one
 * leads. Each row sets the e-mail status through a mocked account query and the registration
 * through the key-value store. The other two routes render nothing, since only the name of the
 * final route is compared.
 */
import { createStaticNavigation } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { keyValueStore } from '@wren/device';
import { mockHostEndpoint } from '#/core/hostEndpoint.fixture';
import { container, jumpWithin } from '#/core/routing';
import StorageKeys from '#/core/StorageKeys';
import { initI18next } from '#/translation/initI18next';
import { OnboardingStatus } from './OnboardingStatus';

initI18next();

const Empty = () => null;
const Screens = createStackNavigator({
  initialRouteName: 'OnboardingStatus',
  screens: { Dashboard: Empty, OnboardingStatus, UrgentCareFacilities: Empty },
});
const Navigation = createStaticNavigation(Screens);
// The screen navigates with `jump`, not with a navigation prop, so the routing module has to be
// given this navigator, and below its container.
jumpWithin(Screens);

const account = {
  firstName: 'Ada',
  lastName: 'Marsh',
  email: 'ada@patients.example',
  phoneNumber: null,
  verificationStatus: null,
  phoneVerificationStatus: 'approved',
  gender: null,
  line1: null,
  line2: null,
  city: null,
  state: null,
  postalCode: null,
};

// A pending and a missing status give the same two buttons. Text that isn't JSON counts as no
// registration and still ends on the dashboard.
it.each([
  ['approved', null, ['Finish'], 'Dashboard'],
  ['pending', '{"type":"visit"}', ['Continue', 'Back'], 'Dashboard'],
  [null, 'not JSON', ['Continue', 'Back'], 'Dashboard'],
  ['approved', '{"type":"virtual_registration"}', ['Finish'], 'UrgentCareFacilities'],
])(
  'e-mail address %s, stored registration %s: the buttons are %j, and the first one opens %s',
  async (emailVerificationStatus, registration, names, end) => {
    // Written for every row, so that the registration of an earlier row can't carry over.
    await keyValueStore.set(StorageKeys.EPION_PREREGISTER, registration ?? '');
    const { wrapper } = mockHostEndpoint({
      UserAccount: { viewer: { user: { account: { ...account, emailVerificationStatus } } } },
    });
    render(<Navigation ref={container as never} />, { wrapper });
    await screen.findByRole('button', { name: names[0] });
    expect(screen.getAllByRole('button')).toHaveLength(names.length);
    fireEvent.press(screen.getByRole('button', { name: names[0] }));
    // The press handler first awaits the stored registration, so the route changes some time after
    // the press.
    await waitFor(() => expect(container.getCurrentRoute()?.name).toBe(end));
  },
);
