import { expect } from '@playwright/test';
import { samplePatients } from '../sandbox/patients/data';
import { expectHome, startSignedIn, test } from './world';

const { ben } = samplePatients;

const outage = {
  id: '1',
  source: 'Dashboard' as const,
  message: 'Messages may arrive late today.',
  showOutage: true,
  outageId: 'late-messages',
  dismissable: true,
};

test('starts and signs in although the flag service never responds', async ({ page, world }) => {
  await world.traffic.fail('/countly/o/sdk', { silent: true });
  await world.traffic.fail('/countly/i', { silent: true });
  await startSignedIn(page, ben);
  await expectHome(page);
});

test('shows the outage banner only while its flag is on', async ({ page, world }) => {
  await world.status.setOutages([outage]);
  await startSignedIn(page, ben);
  await expectHome(page);
  await expect(page.getByText(outage.message)).toBeHidden();

  await world.analytics.setSwitches({ kestrel_outage_banner_enabled: 'true' });
  await page.reload();
  await expect(page.getByText(outage.message)).toBeVisible();

  await page.getByRole('button', { name: 'Close' }).click();
  await expect(page.getByText(outage.message)).toBeHidden();
});
