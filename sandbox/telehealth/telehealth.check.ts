/*
 * Checks the telehealth simulator through its HTTP interface, as a client would use it. Each test
 * signs a sample patient in and then calls operations by name, comparing results or refusal codes.
 * The control functions stand in for outside events, such as an expiring sign-in or an arriving
 * message. By default each sign-in gets a world with a random id, which keeps the tests from
 * seeing each other's state.
 */
import assert from 'node:assert/strict';
import { randomUUID } from 'node:crypto';
import { test } from 'node:test';
import { app } from '../app';
import { type Patient, patientWithEmail, samplePatients } from '../patients/data';
import { control as traffic } from '../traffic';
import { worldOf } from '../world';
import { control } from './control';
import { tokenFor } from './signIn';

const { ben, maximiliana } = samplePatients;

/**
 * The security code is four digits that appear nowhere else in these tests, so that a search of
 * the stored data can look for it.
 */
const card = {
  billingName: 'Ben',
  cardNumber: '4242424242424242',
  expirationDate: '12/99',
  securityCode: '9173',
};

/** `call` resolves with an operation's result, or with the code of its refusal. */
const signIn = async ({ email }: Pick<Patient, 'email'>, world = worldOf(randomUUID())) => {
  // Empty for the first call only, since `loginWithToken` is what supplies the session. `send`
  // reads the variable on each call and so picks up the new value.
  let session = '';
  const send = async (operation: string, ...args: unknown[]) => {
    const init = {
      method: 'POST',
      headers: { authorization: `Bearer ${session}` },
      body: JSON.stringify(args),
    };
    return (await app.request(`http://localhost${world.prefix}/telehealth/${operation}`, init)).json();
  };
  // An operation without a result resolves with undefined, which is why some tests compare with
  // undefined to show that nothing was refused.
  const call = async (operation: string, ...args: unknown[]) => {
    const { result, error } = await send(operation, ...args);
    return error?.code ?? result;
  };
  session = (await call('loginWithToken', await tokenFor(world, patientWithEmail(world, email)!))).token;
  return { world, call, send };
};

test('a foreign token and an expired sign-in are refused; a second sign-in doesn’t affect the first', async () => {
  const { world, call, send } = await signIn(ben);
  // The patient is the same, but the token was issued in another world, and that alone must be
  // enough to refuse it.
  assert.equal(await call('loginWithToken', await tokenFor(worldOf('another'), ben)), 'INVALID_TOKEN');
  await call('createVisitContextFFA');
  // Passing the same world matters: a second sign-in in a new world couldn't disturb the first one
  // in any case.
  await signIn(ben, world);
  assert.equal(await call('setReasonForVisit', 'Cough'), undefined);

  control.lapseSignIn(world, ben.email);
  // Uses `send` because `call` would drop the events, and the client learns of the expiry from
  // both the error and the event.
  const { error, events } = await send('getConsumer');
  assert.deepEqual([error.code, events[0].payload], ['UNAUTHORIZED', { eventName: 'authExpired' }]);
});

test('a visit’s steps must be in order, and the card number is never stored', async () => {
  const { world, call } = await signIn(ben);
  // Each refusal is checked just before the step that lifts it: first no context, then a context
  // without a built visit, then a built visit without a payment method.
  assert.equal(await call('setReasonForVisit', 'Cough'), 'NO_VISIT_CONTEXT');
  await call('getProviderDetail', 'raman', 0);
  await call('createVisitContext');
  assert.equal(await call('getVisitCost'), 'VISIT_NOT_BUILT');
  assert.equal(await call('joinWaitingRoom'), 'VISIT_NOT_BUILT');
  await call('buildVisit');
  assert.equal(await call('applyCouponCode', 'WRONG'), 'INVALID_COUPON');
  // Applied twice on purpose: the discount must count once, so $79 becomes $59 and not $39.
  await call('applyCouponCode', 'FEELBETTER');
  await call('applyCouponCode', 'FEELBETTER');
  assert.equal((await call('getVisitCost')).expectedCost, 59);
  assert.equal(
    await call('updatePaymentMethod', { ...card, cardNumber: '4000000000000002' }),
    'CARD_DECLINED',
  );
  // Shows that the declined card was not kept as a payment method.
  assert.equal(await call('joinWaitingRoom'), 'PAYMENT_METHOD_REQUIRED');
  assert.equal((await call('updatePaymentMethod', card)).last4Digits, '4242');
  assert.equal(await call('findActiveVisit'), 'NO_ACTIVE_VISIT');
  await call('joinWaitingRoom');
  assert.equal((await call('findActiveVisit')).disposition, 'PreVisitScreening');

  // Searches both the account's held data and the recorded requests, since the card passes through
  // each of them.
  const kept = JSON.stringify([control.held(world, ben.email), traffic.requests(world)]);
  // The code is matched with its quotes, so that the same four digits inside a longer number, such
  // as a timestamp, don't fail the test.
  assert.doesNotMatch(kept, /4242424242424242|4000000000000002|"9173"/);

  // Starts from a prepared visit, then takes its provider away, so that `buildVisit` meets a
  // provider who was there earlier.
  control.prepareVisit(world, ben.email);
  control.takeOffline(world, ['raman']);
  assert.equal(await call('buildVisit'), 'PROVIDER_OFFLINE');
});

// Expected outcomes by plan. Where `refusal` is undefined, `buildVisit` must succeed.
for (const [insuranceProvider, refusal, expectedCost, status] of [
  ['EVERGREEN', undefined, 0, 'COVERED'],
  ['BLUEWATER', undefined, 20, 'COVERED'],
  ['GRANITE', undefined, 79, 'NOT_COVERED'],
  ['LANTERN', 'VALIDATION_BAD_ELIG_INFO', 79, 'REQUEST_VALIDATION_RESPONSE'],
  ['MERIDIAN', 'VALIDATION_ELIG_EXCEPTION', 79, 'FAILED'],
]) {
  test(`the plan ${insuranceProvider} costs $${expectedCost}`, async () => {
    const { call } = await signIn(ben);
    await call('createVisitContextFFA');
    await call('updateInsuranceSubscription', {
      insuranceProvider,
      subscriberId: '1',
      subscriberSuffix: '01',
    });
    assert.equal(await call('buildVisit'), refusal);
    // Asked even after a refusal: the cost must still be there at the self-pay price, with the
    // status that explains why.
    const cost = await call('getVisitCost');
    assert.deepEqual([cost.expectedCost, cost.eligibilityRequestStatus], [expectedCost, status]);
  });
}

test('a mailbox refuses another patient’s messages, and replies to no-reply messages', async () => {
  const { world, call } = await signIn(maximiliana);
  // Delivered to another patient in the same world, so the hash does exist and only its owner
  // makes it out of reach.
  const foreign = control.deliverMessage(world, ben.email).hash;
  const closed = control.deliverMessage(world, maximiliana.email, { canReply: false }).hash;
  const content = ['Subject', 'Text', false, null];
  // The two `sendMessage` rows each get one argument wrong, the contact in the first and the topic
  // in the second, so each check is tested by itself.
  for (const [code, operation, ...args] of [
    ['NOT_FOUND', 'getInboxMessageDetails', foreign],
    ['NOT_FOUND', 'deleteInboxMessage', foreign],
    ['NOT_FOUND', 'sendReply', foreign, ...content],
    ['NOT_FOUND', 'sendMessage', 'contact-nobody', 'topic-0', ...content],
    ['NOT_FOUND', 'sendMessage', 'contact-raman', 'no-topic', ...content],
    ['REPLY_NOT_ALLOWED', 'sendReply', closed, ...content],
  ])
    assert.equal(await call(String(operation), ...args), code, String(operation));
  // The sample mailbox starts with one sent message, so a count of 1 proves that no refused call
  // stored anything.
  assert.equal((await call('getSentFolder', 0, 10)).length, 1);
});
