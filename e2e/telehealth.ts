import { expect, type Page } from '@playwright/test';
import type { Visit } from '../sandbox/telehealth/account';
import { type Steering, startSignedIn } from './world';

/** The simulator's waiting room or visit. */
export const visitPage = (page: Page) => page.frameLocator('iframe[title="Video visit"]');

/** Makes the vendor reject an operation: `times` times, or until `world.traffic.repair()`. */
export const refuse = (
  world: Steering,
  operation: string,
  {
    code = 'REFUSED',
    message = 'The request was refused.',
    times,
  }: { code?: string; message?: string; times?: number } = {},
) => world.traffic.fail(`/telehealth/${operation}`, { body: { error: { code, message } }, times });

export const storeCard = (world: Steering, { email }: { email: string }) =>
  world.telehealth.change(email, {
    card: {
      cardType: 'Visa',
      last4Digits: '4242',
      expirationMonth: 12,
      expirationYear: 2099,
      billingName: 'Ben',
      billingAddress: { line1: '16 West 8th Street', city: 'Tempe', state: 'AZ', postalCode: '85281' },
    },
  });

/** The arguments of each call of an operation, oldest first. */
export const callsOf = async (world: Steering, operation: string) =>
  (await world.traffic.requests(`/telehealth/${operation}`)).map(({ body }) => body as unknown[]);

/**
 * Opens a screen of virtual urgent care on top of home, for a patient who is signed in to the vendor, has
 * accepted its terms and has a visit context: with Priya Raman, unless `visit` says otherwise.
 */
export const openTelehealthAt = async (
  page: Page,
  world: Steering,
  patient: { email: string },
  screen: string,
  { params, visit = {} }: { params?: object; visit?: Partial<Visit> } = {},
) => {
  await world.telehealth.prepareVisit(patient.email, visit);
  // The last vendor request at launch.
  const hasStarted = page.waitForResponse('**/telehealth/findActiveVisit');
  await startSignedIn(page, patient, 'dev/app');
  await hasStarted;
  await page.evaluate(`app.jump(${JSON.stringify(screen)}, ${JSON.stringify(params)})`);
  await expect.poll(() => page.evaluate('app.currentScreen()')).toBe(screen);
};
