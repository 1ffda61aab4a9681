/*
 * Runs questionnaire sessions: it starts one, checks and records the answers to a page, moves to
 * the next step, and can go back or abandon. Sessions live in a map for each world and are changed
 * in place. After the start, each action goes through one guard that refuses unknown and closed
 * sessions. The flow response is derived from the session each time, so changing the step and the
 * answered pages is enough to change what the client sees.
 */
import { randomUUID } from 'node:crypto';
import type { Patient } from '../patients/data';
import { refused } from '../refusals';
import { perWorld, type World } from '../world';
import { flows } from './data';
import type { BookableEnd, Flow } from './flow';
import { validationMessage, valueTypes } from './questions';

interface Field {
  fieldName: string;
  currentValue: string;
  valueType: string;
}

export interface Start {
  flowId: string;
  fields: Field[];
}

export interface PageAnswers {
  flowSessionId: string;
  elementSetRef: string;
  responses: { elementRef: string; responseValue: string }[];
}

interface Session {
  id: string;
  flow: Flow;
  startingFields: Field[];
  /** The current page, end or kickout. */
  step: string;
  /**
   * A stack with the latest page last. Each entry keeps its step, which is where a step back
   * returns to.
   */
  answeredPages: { step: string; fields: Field[] }[];
  isAbandoned: boolean;
  /** A guest, or a patient whom nobody has seen yet, has no provider of their own. */
  hasOwnProvider: boolean;
}

export const sessionsOf = perWorld(() => new Map<string, Session>());

/**
 * The status is derived and not stored. It relies on a flow never using a page's name for an end
 * or kickout too.
 */
export const statusOf = ({ flow, step, isAbandoned }: Session) => {
  if (isAbandoned) return 'abandoned';
  return step in flow.pages ? 'open' : 'ended';
};

/**
 * Undefined once the session has reached an end or a kickout, since those have no page.
 */
const elementSetOf = ({ flow, step }: Session) =>
  flow.pages[step] && {
    elementSetRef: step,
    title: flow.pages[step].title,
    elements: flow.pages[step].questions.map((question, orderIndex) => ({
      ...question,
      orderIndex,
      elementSetRef: step,
      elementType: 'Question',
      fieldName: question.elementRef,
      valueType: valueTypes[question.inputType],
      isNoOptionSelectionEnabled: Boolean(question.noOptionSelectionDisplayName),
    })),
  };

/**
 * Without an own provider nothing may be shown as selected, so those calendars move to the front
 * of the recommended ones.
 */
const calendarsOf = ({ hasOwnProvider }: Session, { selected = [], recommended = [] }: BookableEnd) =>
  hasOwnProvider ? { selected, recommended } : { selected: [], recommended: [...selected, ...recommended] };

const respond = (session: Session, validationMessages: string[] = []) => {
  const { id, flow, step, startingFields, answeredPages } = session;
  const fields = [...startingFields, ...answeredPages.flatMap(page => page.fields)];
  // The first match wins, so a starting field takes precedence over a page's answer with the same
  // name. In "New symptom: {description}", the answer "Cough" gives "New symptom: Cough", and a
  // missing answer leaves the place empty.
  const answerTo = (name: string) => fields.find(({ fieldName }) => fieldName === name)?.currentValue ?? '';
  const end = flow.ends[step];
  const calendarIds = end && calendarsOf(session, end);

  return {
    flowResponse: {
      flowId: flow.id,
      flowSessionId: id,
      elementSet: elementSetOf(session),
      hasValidationErrors: validationMessages.length > 0,
      validationMessages,
      isFlowFinished: statusOf(session) === 'ended',
      finishedDueToKickout: step in (flow.kickouts ?? {}),
      kickoutMessage: flow.kickouts?.[step],
      calendarIds,
      reasonForVisit: end?.reasonForVisit?.replace(/{(\w+)}/g, (_, name) => answerTo(name)),
      enableUrgentCare: Boolean(end?.enableUrgentCare),
      isEstablishedPatient:
        Boolean(calendarIds?.selected.length) || answerTo('IsEstablishedPatient') === 'true',
      results: { fields },
    },
  };
};

/**
 * An unknown ID gives 404 and a closed session 409. In both cases the action doesn't run, so it
 * can rely on the current step being a page.
 */
const withOpenSession = <Payload>(world: World, id: string, act: (session: Session) => Payload) => {
  const session = sessionsOf(world).get(id);
  if (!session) return refused(404, 'Flow session not found.');
  const status = statusOf(session);
  return status === 'open' ? act(session) : refused(409, `The flow session is ${status}.`);
};

export const start = (world: World, { flowId, fields }: Start, patient?: Patient) => {
  const flow = flows.find(({ id }) => id === flowId);
  if (!flow || flow.outsidePage) return refused(404, 'Flow not found.');
  // The order of the keys in the flow's pages matters: the first one opens the flow.
  const [step] = Object.keys(flow.pages);
  // Whether the patient has an own provider is settled here, because the later calls don't receive
  // the patient.
  const session = {
    id: randomUUID(),
    flow,
    step,
    startingFields: fields,
    answeredPages: [],
    isAbandoned: false,
    hasOwnProvider: Boolean(patient && patient.records !== 'none'),
  };
  sessionsOf(world).set(session.id, session);
  return respond(session);
};

export const answerPage = (world: World, { flowSessionId, elementSetRef, responses }: PageAnswers) =>
  withOpenSession(world, flowSessionId, session => {
    const { questions, branches, next } = session.flow.pages[session.step];
    // If a question is answered twice, the last answer counts.
    const answers = new Map(responses.map(({ elementRef, responseValue }) => [elementRef, responseValue]));
    const answered = questions.filter(({ elementRef }) => answers.has(elementRef));
    // Fewer matched questions than answers means that at least one answer names a question that
    // isn't on this page.
    if (elementSetRef !== session.step || answered.length < answers.size)
      return refused(409, 'The answers belong to another page.');

    // Every question of the page is checked, not just the answered ones, so that missing required
    // answers are reported too.
    const messages = questions.flatMap(
      question => validationMessage(question, answers.get(question.elementRef)) ?? [],
    );
    if (messages.length) return respond(session, messages);

    // The answers must be stored under the old step, before the session moves on. Otherwise a step
    // back would return to the wrong page.
    session.answeredPages.push({
      step: session.step,
      fields: answered.map(({ elementRef, inputType }) => ({
        fieldName: elementRef,
        currentValue: answers.get(elementRef) ?? '',
        valueType: valueTypes[inputType],
      })),
    });
    session.step =
      branches?.find(({ elementRef, answer }) => answers.get(elementRef) === answer)?.next ?? next;
    return respond(session);
  });

export const stepBack = (world: World, flowSessionId: string) =>
  withOpenSession(world, flowSessionId, session => {
    // Removing the entry also removes its answers from the results, which are collected from this
    // stack.
    const previous = session.answeredPages.pop();
    if (!previous) return refused(409, 'This is the first page.');
    session.step = previous.step;
    return respond(session);
  });

export const abandon = (world: World, flowSessionId: string) =>
  withOpenSession(world, flowSessionId, session => {
    // The session stays in the map, so later calls get a 409 that says why, and the control still
    // lists it.
    session.isAbandoned = true;
    return { errors: [] };
  });
