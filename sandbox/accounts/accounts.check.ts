import assert from 'node:assert/strict';
import { createCipheriv, randomBytes } from 'node:crypto';
import { beforeEach, mock, test } from 'node:test';
import { app } from '../app';
import { tokensFor } from '../identity/access';
import { messagesOf } from '../inbox/messages';
import { addPatient, type Patient, patientWithEmail } from '../patients/data';
import { type World, worldOf } from '../world';

const MINUTE = 60_000;
const STRONG = 'Rainy.Day.2027';

mock.timers.enable({ apis: ['Date'], now: Date.now() });

let world: World;
let patient: Patient;
beforeEach(() => {
  world = worldOf(randomBytes(4).toString('hex'));
  patient = addPatient(world);
});

const tokenOf = async ({ id }: Patient) =>
  (await tokensFor(world, { patientId: id, policy: 'p', clientId: 'c' })).access_token;

const ask = async (token: string | undefined, query: string, variables = {}) => {
  const response = await app.request(`http://localhost${world.prefix}/host/graphql`, {
    method: 'POST',
    headers: { 'content-type': 'application/json', ...(token && { authorization: `Bearer ${token}` }) },
    body: JSON.stringify({ query, variables }),
  });
  return (await response.json()).data?.answer;
};

const encrypted = (password: string) => {
  const [key, iv] = [randomBytes(32), randomBytes(16)];
  const cipher = createCipheriv('aes-256-cbc', key, iv);
  return {
    password: Buffer.concat([cipher.update(password), cipher.final()]).toString('base64'),
    keyArrayBuffer: key.toString('base64'),
    ivArrayBuffer: iv.toString('base64'),
  };
};

const sendCode = async (type = 'sms', to = patient.phone) => {
  const field = `sendVerification(type: "${type}", to: "${to}", name: "")`;
  return (await ask(await tokenOf(patient), `mutation { answer: ${field} { errors { code } } }`)).errors;
};

const isApproved = async (code: string, who = patient) => {
  const field = `updateVerification(input: { type: "sms", code: "${code}" })`;
  const answer = await ask(await tokenOf(who), `mutation { answer: ${field} { verification { status } } }`);
  return answer.verification?.status === 'approved';
};

const askForReset = (email: string) =>
  ask(undefined, `mutation { answer: sendPasswordReset(email: "${email}") { errors { code } } }`);

const resetToken = async () => {
  await askForReset(patient.email);
  return messagesOf(world)[0].link?.address.split('token=')[1];
};

const setPassword = (token: string | undefined, password: string) =>
  ask(
    token,
    'mutation ($data: UpdateB2CUserPasswordInput!) { answer: updateUserPassword(data: $data) { errors { code } } }',
    { data: encrypted(password) },
  );

test('the host’s sign-up decrypts the password, and refuses a weak one, an e-mail address in use and a record that is already linked', async () => {
  const signUp = async (changes: object) => {
    const data = {
      firstName: 'Ada',
      lastName: 'Quill',
      dateOfBirth: '04/21/1987',
      emailAddress: 'ada@patients.example',
      linkedPhoneNumber: '6025550100',
      termsOfUseAcceptedDateTime: '01/02/2026 10:00:00',
      gender: 'FEMALE',
      address: { line1: '1 Main Street', city: 'Mesa', state: 'AZ', postalCode: '85201', use: 'HOME' },
      ...encrypted(STRONG),
      ...changes,
    };
    const query =
      'mutation ($data: CreateUserInput!) { answer: createUser(data: $data) { errors { code } } }';
    return (await ask(undefined, query, { data })).errors[0]?.code;
  };
  assert.equal(await signUp(encrypted('Rainy%Day%2027')), 400);
  assert.equal(await signUp({ password: STRONG }), 400);
  assert.equal(await signUp({ emailAddress: 'BEN@patients.example' }), 422);
  assert.equal(await signUp({ firstName: 'ben', lastName: 'Ortega' }), 409);
  assert.equal(await signUp({}), undefined);
  assert.equal(patientWithEmail(world, 'ada@patients.example')?.password, STRONG);
});

test('a code works only after it was sent, for its own account, and once', async () => {
  assert.equal(await isApproved('123456'), false);
  await sendCode();
  await sendCode();
  assert.equal(patient.phoneVerificationStatus, 'pending');
  assert.equal(await isApproved('654321'), false);
  assert.equal(await isApproved('123456', addPatient(world)), false);
  assert.equal(await isApproved('123456'), true);
  assert.equal(patient.phoneVerificationStatus, 'approved');
  assert.equal(await isApproved('123456'), false);
});

test('codes, and the limit of five requests of a type, last ten minutes', async () => {
  for (let sent = 0; sent < 5; sent++) assert.deepEqual(await sendCode(), []);
  assert.deepEqual(await sendCode(), [{ code: 422 }]);
  assert.deepEqual(await sendCode('email', patient.email), []);
  assert.equal(messagesOf(world).length, 6);
  mock.timers.tick(10 * MINUTE);
  assert.equal(await isApproved('123456'), false);
  assert.deepEqual(await sendCode(), []);
});

test('a reset token changes the password once, and authorises nothing else', async () => {
  const token = await resetToken();
  assert.ok(!(await ask(token, '{ answer: viewer { user { account { email } } } }')));
  assert.deepEqual(await setPassword(token, 'weak'), { errors: [{ code: 400 }] });
  assert.deepEqual(await setPassword(token, STRONG), { errors: [] });
  await setPassword(token, 'Second.Try.2027');
  await setPassword(undefined, 'Guest.Try.2027');
  assert.equal(patient.password, STRONG);
});

test('a reset token expires after an hour', async () => {
  const token = await resetToken();
  mock.timers.tick(61 * MINUTE);
  await setPassword(token, STRONG);
  assert.notEqual(patient.password, STRONG);
});

test('an unknown e-mail address gets the same response, and no e-mail', async () => {
  assert.deepEqual(await askForReset('nobody@patients.example'), await askForReset(patient.email));
  assert.deepEqual(
    messagesOf(world).map(({ to }) => to),
    [patient.email],
  );
});
