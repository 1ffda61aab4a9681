import { launchSignedIn, openScreen, phone, press, samplePatients, screen, see, waitFor, world } from './app';

test('a patient opens a centre’s public scheduler and calls it; an unknown centre’s screen closes', async () => {
  await world.analytics.setSwitches({ oriole_appointments_enabled: 'false' });
  await launchSignedIn(samplePatients.ben);
  await see('Book a visit');
  openScreen('UrgentCareFacility', { id: '401' });
  await press('Book a visit');
  await press('(212) 555-0401');
  await waitFor(() =>
    expect(phone.opened).toEqual([
      expect.stringMatching(/[^/]\/locations\/times-square#open-scheduler$/),
      'tel:2125550401',
    ]),
  );

  await press('Back');
  openScreen('UrgentCareFacility', { id: '999' });
  await waitFor(() => expect(phone.alerts).toMatchObject([{ title: 'Sorry!' }]));
  await waitFor(() => expect(screen.queryByLabelText('Back')).toBeNull());
});
