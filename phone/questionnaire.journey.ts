import { Platform } from 'react-native';
import {
  expectScreen,
  goBack,
  launchSignedIn,
  openScreen,
  phone,
  press,
  pressBackKey,
  samplePatients,
  see,
  seeNo,
  waitFor,
  world,
} from './app';

const answer = async (label: string) => {
  await press(label);
  await press('Continue');
};

test('a patient steps back through a questionnaire, is told to call, and reaches the slot list', async () => {
  await launchSignedIn(samplePatients.ben);
  await see('Book a visit');
  openScreen('DecisionFlow');
  await press(/New symptom or illness/);
  await answer('No');
  await see('About your symptoms');
  await goBack();
  await see('First, your safety');
  await goBack();
  await expectScreen('DecisionFlow');
  await waitFor(async () =>
    expect(await world.decisionSupport.sessions()).toMatchObject([{ status: 'abandoned' }]),
  );

  await press(/Annual physical/);
  await answer('Yes');
  await press('480-555-0150');
  await waitFor(() => expect(phone.opened).toContain('tel:480-555-0150'));
  await goBack();

  await press(/Annual physical/);
  await answer('No');
  await expectScreen('ProviderAvailabilitySearch');
  await (Platform.OS === 'android' ? pressBackKey() : press(/back/i));
  await press("No, I'll stay");
  await seeNo('Are you sure you want to exit?');

  // From a screen on top of it, the guard allows a jump home.
  await press(/^\d+:\d\d [AP]M$/);
  await expectScreen('ConfirmDetails');
  openScreen('Dashboard');
  await expectScreen('Dashboard');
});
