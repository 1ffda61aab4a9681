/*
 * Tests the flow data, the answer validation and the session engine through the functions that the
 * resolvers call. The tests share one world but start their own sessions, so they don't disturb
 * each other. Small helpers unwrap a payload into either its refusal or its flow response, which
 * keeps the tests down to the steps they take.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { calendarIds } from '../booking/calendars';
import { type Patient, samplePatients } from '../patients/data';
import { worldOf } from '../world';
import { flows } from './data';
import { abandon, answerPage, start, stepBack } from './engine';
import { type Question, validationMessage, valueTypes } from './questions';
import { symptomsFlow } from './symptomsFlow';

const world = worldOf('decision-support');
const questions = Object.values(symptomsFlow.pages).flatMap(page => page.questions);

type Payload = ReturnType<typeof answerPage>;
const refusalOf = (payload: Payload) => ('errors' in payload ? payload.errors[0].message : undefined);
/**
 * If the engine refused, the assertion fails with the refusal's text, and it also narrows the type
 * for the return.
 */
const responseOf = (payload: Payload) => {
  assert.ok('flowResponse' in payload, refusalOf(payload));
  return payload.flowResponse;
};

/**
 * Starts the symptoms flow and binds its session ID, so that a test names just the page and its
 * answers.
 */
const newSession = () => {
  const { flowSessionId } = responseOf(start(world, { flowId: 'symptoms', fields: [] }));
  const send = (elementSetRef: string, answers: Record<string, string>) =>
    answerPage(world, {
      flowSessionId,
      elementSetRef,
      responses: Object.entries(answers).map(([elementRef, responseValue]) => ({
        elementRef,
        responseValue,
      })),
    });
  return { flowSessionId, send };
};

test('every step of a flow leads to one that exists, and the long flow has every input type', () => {
  for (const { pages, ends, kickouts } of flows) {
    for (const { next, branches = [] } of Object.values(pages)) {
      // Pages, ends and kickouts share one set of step names, so a target may be in any of them. A
      // misspelt name would otherwise surface only when somebody takes that branch.
      for (const step of [next, ...branches.map(branch => branch.next)])
        assert.ok(step in { ...pages, ...ends, ...kickouts }, step);
    }
  }
  // A new input type fails here until the symptoms flow has a question of that type.
  assert.deepEqual(new Set(questions.map(({ inputType }) => inputType)), new Set(Object.keys(valueTypes)));
});

test('answers are checked for presence, format, length and range', () => {
  // Refused answers sit close to a limit where there is one: "Ouch" has 4 characters where 5 are
  // needed, and 201 is one too many. The empty measuredAt passes because that question is
  // optional.
  const table: [elementRef: string, accepted: string[], refused: string[]][] = [
    ['isEmergency', ['true', 'false'], ['', 'Yes', 'null']],
    ['area', ['skin', 'null'], ['Skin', ' ']],
    ['description', ['Cough', 'x'.repeat(200)], ['Ouch', 'x'.repeat(201)]],
    ['since', ['2024-03-05'], ['2024-3-5', '03/05/2024', '2024-02-30', '2999-01-01']],
    ['measuredAt', ['2024-03-05 02:30 PM', ''], ['2024-03-05 14:30', '2999-03-05 02:30 PM']],
    ['callAt', ['02:30 PM', '12:00 AM'], ['2:30 PM', '14:30', '02:30 pm']],
    ['pain', ['0', '10'], ['11', '2.5']],
    ['temperature', ['98.6', '101'], ['89.9', '98.6.1']],
    ['copay', ['20', '12.50'], ['12.505', '$20', '501']],
    ['email', ['a@b.example'], ['a@b']],
    ['phone', ['(480) 555-0100', '+1 480 555 0100'], ['555-0100']],
  ];
  for (const [ref, accepted, refused] of table) {
    const question = questions.find(({ elementRef }) => elementRef === ref) as Question;
    // Filtering both lists together and comparing with the accepted one catches a wrong refusal as
    // well as a wrong acceptance.
    const passing = [...accepted, ...refused].filter(answer => !validationMessage(question, answer));
    assert.deepEqual(passing, accepted, ref);
  }
});

test('a step back forgets the answer, so that another branch can be taken', () => {
  const { flowSessionId, send } = newSession();
  assert.equal(refusalOf(stepBack(world, flowSessionId)), 'This is the first page.');
  assert.equal(responseOf(send('safety', { isEmergency: 'false' })).elementSet.elementSetRef, 'symptoms');
  // The required answers are missing, so the session stays on this page and records nothing. The
  // step back then removes the safety page, the only one answered.
  assert.ok(responseOf(send('symptoms', {})).hasValidationErrors);
  assert.deepEqual(responseOf(stepBack(world, flowSessionId)).results.fields, []);
  assert.ok(responseOf(send('safety', { isEmergency: 'true' })).finishedDueToKickout);
});

test('answers for another page, and an ended or abandoned session, are refused', () => {
  const { flowSessionId, send } = newSession();
  assert.match(refusalOf(send('contact', {})) ?? '', /another page/);
  // The page is right this time, but pain isn't one of its questions. Both refusals leave the
  // session unchanged, so the next answer still works.
  assert.match(refusalOf(send('safety', { isEmergency: 'false', pain: '1' })) ?? '', /another page/);
  send('safety', { isEmergency: 'true' });
  // The kickout ended the session, and an ended session can't be stepped back into.
  assert.match(refusalOf(stepBack(world, flowSessionId)) ?? '', /ended/);

  const other = newSession();
  abandon(world, other.flowSessionId);
  assert.match(refusalOf(other.send('safety', { isEmergency: 'false' })) ?? '', /abandoned/);
});

test('a patient whom nobody has seen yet has no provider of their own', () => {
  const calendarsFor = (patient?: Patient) => {
    const { flowSessionId } = responseOf(start(world, { flowId: 'follow-up', fields: [] }, patient));
    const responses = [{ elementRef: 'provider', responseValue: 'own' }];
    return responseOf(answerPage(world, { flowSessionId, elementSetRef: 'provider', responses })).calendarIds;
  };
  const { ownProvider } = calendarIds;
  assert.deepEqual(calendarsFor(samplePatients.ben), { selected: ownProvider, recommended: [] });
  // The own provider's calendars are still offered, but as recommended ones. The chosen end has no
  // others, so the lists show exactly where they went.
  for (const patient of [samplePatients.newcomer, undefined])
    assert.deepEqual(calendarsFor(patient), { selected: [], recommended: ownProvider });
});
