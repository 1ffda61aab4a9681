import { expect, type Page } from '@playwright/test';
import { samplePatients } from '../sandbox/patients/data';
import { pressForFile, textOfPdf } from './downloads';
import { openFeature } from './packageHost';
import { expectAccessible, goAwayFor, press, setVisibility, startSignedIn, test } from './world';

const { maximiliana } = samplePatients;

// The samples are dated by the sandbox's clock, and one bill is due today.
test.use({ timezoneId: Intl.DateTimeFormat().resolvedOptions().timeZone });

const text = (page: Page, words: string | RegExp) =>
  page.getByText(words, { exact: true }).filter({ visible: true });
const row = (page: Page, name: RegExp) => page.getByRole('button', { name });
const openBills = (page: Page, more?: Parameters<typeof openFeature>[2]) =>
  openFeature(page, 'billsAndPayment', more);
const failing = (field: string, status_code: number) => ({
  body: {
    data: { patient: { __typename: 'Patient', [field]: null } },
    errors: [{ message: 'Failed', path: ['patient', field], extensions: { status_code } }],
  },
});

test('home, overview and list agree on what is owed, before and after a payment', async ({ page, world }) => {
  await page.clock.install();
  await startSignedIn(page, maximiliana);
  await expect(page.getByTestId('billing-reminder-amount')).toHaveText('$1,495.10');
  await press(page, 'View bills');
  await expect(page.getByTestId('total-due')).toHaveText('$1,495.10');
  await expect(text(page, 'for 6 open bills')).toBeVisible();
  await expect(text(page, 'You have overdue bills')).toBeVisible();
  await expect(row(page, /^(Visit with|Urgent care visit)/)).toHaveCount(3);
  await expect(row(page, /^View PDF/)).toHaveCount(3);
  expect(await world.traffic.requests('GET_OPEN_CLAIMS')).toHaveLength(1);
  await expectAccessible(page);

  await press(page, /^Urgent care visit/);
  const amountDue = page.getByTestId('total-due').filter({ visible: true });
  await expect(amountDue).toHaveText('$35.00');
  const urgentCare = (await world.billing.openClaims(maximiliana.email)).find(
    claim => claim.departmentId === 201,
  );
  await world.billing.pay(maximiliana.email, urgentCare!.claimId, 35);
  await press(page, 'Refresh');
  await expect(amountDue).toHaveText('$0.00');
  await expect(row(page, /^Pay via/).filter({ visible: true })).toHaveCount(0);
  await press(page, 'Back');
  await expect(amountDue).toHaveText('$1,460.10');
  await press(page, 'View all bills');
  for (const chip of [/In collections/, /\$1,280.00\s*Overdue/, /Kestrel Health.*Due now/])
    await expect(row(page, chip)).toBeVisible();
  await expect(row(page, /Due \w{3} \d/)).toHaveCount(2);
  await page.getByRole('tab', { name: 'Paid' }).click();
  await press(page, /^Urgent care visit.*\$35.00\s*Paid/);
  await expect(row(page, /^View payment history/)).toBeVisible();
  await expect(row(page, /^Pay via/)).toHaveCount(0);
  for (let screen = 0; screen < 3; screen++) await press(page, 'Back');
  await expect(page.getByTestId('billing-reminder-amount')).toHaveText('$1,460.10');

  const [first, ...others] = await world.billing.openClaims(maximiliana.email);
  await world.billing.pay(maximiliana.email, first.claimId, 1);
  await goAwayFor(page, '20:00');
  await expect(page.getByTestId('billing-reminder-amount')).toHaveText('$1,459.10');
  for (const { claimId } of [first, ...others]) await world.billing.pay(maximiliana.email, claimId, 2000);
  await goAwayFor(page, '20:00');
  await expect(text(page, 'Reminders')).toHaveCount(0);
});

test('the last open bill shows as paid after a payment, though the service then finds no open bills', async ({
  page,
  world,
}) => {
  await openBills(page);
  await press(page, /^Urgent care visit/);
  for (const { claimId } of await world.billing.openClaims(maximiliana.email))
    await world.billing.pay(maximiliana.email, claimId, 2000);
  await world.traffic.fail('GET_OPEN_CLAIMS', failing('claimsOpen', 404));
  await press(page, 'Refresh');
  await expect(text(page, 'Bill is already paid')).toBeVisible();
  await press(page, 'Back');
  await expect(text(page, 'No unpaid bills')).toBeVisible();
});

test('where some bills can’t be read, the others show without a total', async ({ page }) => {
  const answerWith = async (
    change: (groups: { claims: { outstanding: unknown }[] | null }[]) => object | undefined,
  ) => {
    await page.unrouteAll();
    await page.route('**/service-layer/graphql', async route => {
      if (!route.request().postData()?.includes('GET_OPEN_CLAIMS')) return route.continue();
      const json = await (await route.fetch()).json();
      const error = change(json.data.patient.claimsOpen);
      await route.fulfill({ json: error ? { ...json, errors: [error] } : json });
    });
  };
  const withoutFirstGroup = (status_code?: number) =>
    answerWith(groups => {
      groups[0].claims = null;
      const path = ['patient', 'claimsOpen', 0, 'claims'];
      return status_code ? { message: 'Failed', path, extensions: { status_code } } : undefined;
    });
  const expectNoTotal = async () => {
    await startSignedIn(page, maximiliana);
    await expect(text(page, 'You have outstanding bills.')).toBeVisible();
    await expect(page.getByTestId('billing-reminder-amount')).toHaveCount(0);
    await press(page, 'View bills');
    await expect(text(page, /^Some bills could not be loaded/)).toBeVisible();
    await expect(page.getByTestId('total-due')).toHaveCount(0);
    await expect(row(page, /^Urgent care visit/)).toBeVisible();
    await press(page, 'View all bills');
    await expect(row(page, /^Urgent care visit.*\$35.00\s*Due/)).toBeVisible();
  };

  await withoutFirstGroup(500);
  await expectNoTotal();
  await answerWith(groups => {
    groups[0].claims!.at(-1)!.outstanding = null;
    return undefined;
  });
  await expectNoTotal();

  for (const status_code of [undefined, 404]) {
    await withoutFirstGroup(status_code);
    await openBills(page);
    await press(page, 'Refresh');
    await expect(page.getByTestId('total-due')).toHaveText('$35.00');
  }
});

test('a paid bill that costs nothing isn’t incomplete', async ({ page }) => {
  await page.route('**/service-layer/graphql', async route => {
    if (!route.request().postData()?.includes('GET_CLOSED_CLAIMS')) return route.continue();
    const body = await (await route.fetch()).text();
    await route.fulfill({ body: body.replace(/"amount":-?[\d.]+/g, '"amount":0') });
  });
  await openBills(page);
  await press(page, 'View all bills');
  await page.getByRole('tab', { name: 'Paid' }).click();
  await row(page, /Paid$/).first().click();
  await expect(row(page, /^View payment history/)).toBeVisible();
  await expect(text(page, /^A part of this bill could not be loaded/)).toHaveCount(0);
});

test('home has no reminder while its flag is off', async ({ page, world }) => {
  await world.analytics.setSwitches({ billing_reminder_enabled: 'false' });
  await startSignedIn(page, maximiliana);
  await expect(row(page, /^Start visit forms/).first()).toBeVisible();
  await expect(text(page, 'Reminders')).toHaveCount(0);
});

test('a bill shows its sums and payments, and a card payment its receipt', async ({ page }) => {
  await openBills(page);
  await press(page, /^Visit with Amara.*\$36.10/);
  await expect(text(page, '(480) 555-0171')).toBeVisible();
  for (const shown of ['$661.00', '-$132.20', 'Evergreen', '-$396.60', '-$30.00', 'Electrocardiogram'])
    await expect(text(page, shown)).toBeVisible();
  await expect(text(page, 'Blood pressure measure')).toHaveCount(0);
  await expectAccessible(page);
  await press(page, /\d{4}\s*\$30.00$/);
  const receipt = await pressForFile(page, 'View receipt in PDF');
  expect(receipt.name).toMatch(/^Receipt \d+-\d+-\d{4}\.pdf$/);
  expect(textOfPdf(receipt.content)).toMatch(/Payment receipt.*Electrocardiogram.*Total \$30.00/);

  await openBills(page);
  await press(page, 'View all bills');
  await press(page, /Overdue/);
  await press(page, 'View more');
  await expect(row(page, /\$1\d0.00$/)).toHaveText([/140/, /130/, /120/, /\$110/, /\$100/]);
  await press(page, /\$110.00$/);
  await expect(text(page, 'Cash')).toBeVisible();
  await expect(row(page, /View receipt/)).toHaveCount(0);
});

test('a statement is fetched once, and a broken one shows an error and is fetched again', async ({
  page,
  world,
}) => {
  await openBills(page);
  for (const _ of ['first press', 'second press']) {
    const [download] = await Promise.all([
      page.waitForEvent('download'),
      row(page, /^View PDF/)
        .first()
        .click(),
    ]);
    expect(download.suggestedFilename()).toMatch(/^Statement \d+-\d+-\d{4}\.pdf$/);
  }
  expect(await world.traffic.requests('GET_STATEMENT_PDF')).toHaveLength(1);

  await world.traffic.fail('GET_STATEMENT_PDF', {
    body: { data: { patient: { statementPdf: 'data:application/pdf;base64,%%%' } } },
  });
  await press(page, 'View statements');
  await expect(row(page, /^View PDF/)).toHaveCount(8);
  await row(page, /^View PDF/)
    .last()
    .click();
  await expect(text(page, 'An unknown error occurred.')).toBeVisible();

  await world.traffic.repair();
  await Promise.all([
    page.waitForEvent('download'),
    row(page, /^View PDF/)
      .last()
      .click(),
  ]);
});

test('a bill is paid at the portal or with a statement code, and the portal opens only for a plain tablespace', async ({
  page,
  context,
  world,
}) => {
  await openBills(page);
  const payOn = async (button: string, address: RegExp, pay: (opened: Page) => Promise<unknown>) => {
    const [opened] = await Promise.all([context.waitForEvent('page'), press(page, button)]);
    await expect(opened).toHaveURL(address);
    expect(await opened.evaluate('window.opener')).toBeNull();
    const closed = opened.waitForEvent('close');
    await pay(opened);
    await closed;
    await press(page, 'Refresh');
  };
  const expectPaidUrgentCare = async (count: number) => {
    await press(page, 'View all bills');
    await page.getByRole('tab', { name: 'Paid' }).click();
    await expect(row(page, /Paid$/).first()).toBeVisible();
    await expect(row(page, /^Urgent care visit.*Paid$/)).toHaveCount(count);
    await press(page, 'Back');
  };
  await expectPaidUrgentCare(0);
  await payOn('Pay via Athena patient portal', /\/pages\/portal\/kestrel\/$/, async portal => {
    await expectAccessible(portal);
    await portal.getByRole('radio', { name: /^Urgent care visit/ }).check();
    await press(portal, 'Pay');
    await expect(text(portal, /^Thank you. \$35.00 is paid/)).toBeVisible();
  });
  await expect(page.getByTestId('total-due')).toHaveText('$1,460.10');
  await expectPaidUrgentCare(1);
  await payOn('Pay via statement code', /\/statement\/\?src=statement$/, async site => {
    await press(site, 'Continue');
    await press(site, 'Pay');
  });
  await expect(page.getByTestId('total-due')).toHaveText('$180.10');

  await world.traffic.fail('PATIENT_ATTRIBUTION_DATA', { error: { message: 'Down' } });
  await openBills(page, { patient: 'newcomer' });
  await expect(text(page, 'No unpaid bills')).toBeVisible();
  await expect(row(page, /patient portal/)).toBeDisabled();
  await world.traffic.repair();
  await press(page, 'Refresh');
  await expect(row(page, /patient portal/)).toBeEnabled();

  await world.attribution.change(samplePatients.ben.email, { tablespace: 'evil.example/x' });
  await Promise.all([
    page.waitForResponse(response =>
      Boolean(response.request().postData()?.includes('PATIENT_ATTRIBUTION_DATA')),
    ),
    openBills(page, { patient: 'ben' }),
  ]);
  await expect(text(page, 'No unpaid bills')).toBeVisible();
  await expect(row(page, /patient portal/)).toBeDisabled();
});

test('help shows the brand’s hours and questions, and opens on "Support" again', async ({
  page,
  world,
  expectProblem,
}) => {
  const openHelp = async () => {
    await press(page, 'Menu');
    await page.getByRole('menuitem', { name: 'Help' }).click();
    await expect(page.getByRole('heading', { name: 'Support' })).toBeVisible();
  };
  expectProblem(/status of 500/);
  await world.traffic.fail('/v2/faqs', { status: 500 });
  await openBills(page, { brand: 'wren' });
  await openHelp();
  await expect(page.getByText('8:00am - 7:00pm CST')).toBeVisible();
  await expect(row(page, /\(212\) 555-0172/)).toBeVisible();
  await press(page, /^FAQ/);
  await expect(text(page, 'Something went wrong...')).toBeVisible();
  await world.traffic.repair();
  await press(page, 'Try again');
  await expect(page.getByText('Does Wren Medical take my HSA card?')).toBeVisible();
  await press(page, /^Why did I get a bill/);
  await expect(page.getByText('a copay or coinsurance')).toBeVisible();
  await press(page, 'Close');
  await openHelp();
});

test('a failed request never shows as nothing owed', async ({ page, world }) => {
  await world.traffic.fail('GET_OPEN_CLAIMS', failing('claimsOpen', 500));
  await openBills(page);
  await expect(page.getByRole('heading', { name: 'Something went wrong...' })).toBeVisible();
  await expect(text(page, '$0.00')).toHaveCount(0);

  // Nor while it is sent again.
  await world.traffic.fail('GET_OPEN_CLAIMS', { silent: true });
  await setVisibility(page, 'hidden');
  await setVisibility(page, 'visible');
  await expect.poll(() => world.traffic.requests('GET_OPEN_CLAIMS')).toHaveLength(2);
  await expect(text(page, '$0.00')).toHaveCount(0);

  await world.traffic.repair();
  await world.traffic.fail('GET_OPEN_CLAIMS', failing('claimsOpen', 404));
  await openBills(page, { patient: 'newcomer' });
  await expect(text(page, 'No unpaid bills')).toBeVisible();
  await expect(text(page, 'No statements')).toBeVisible();
  await page.setViewportSize({ width: 320, height: 568 });
  await page.goto('dev/host?feature=billsAndPayment&patient=newcomer&quiet');
  await press(page, 'View paid bills');
  await expect(text(page, /^Bills will appear here/)).toBeInViewport({ ratio: 1 });

  await world.traffic.repair();
  await world.traffic.fail('GET_PATIENT_STATEMENTS', failing('statements', 500));
  await openBills(page);
  await expect(text(page, 'for 6 open bills')).toBeVisible();
  await expect(text(page, 'Something went wrong...')).toBeVisible();
  await press(page, 'Menu');
  await expect(page.getByRole('menuitem', { name: 'Statements' })).toBeDisabled();

  await world.traffic.repair();
  await openBills(page, { patient: 'walter' });
  await expect(page.getByRole('heading', { name: 'Unable to connect to account' })).toBeVisible();
});
