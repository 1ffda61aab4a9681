/*
 * Answers the app's queries about messages and lets control actions play the care team. Stored
 * messages come from messagesOf and are reshaped on each query: threadOf adds sender and recipient
 * to the entries, and the list is filtered, sorted and cut into a page. Control actions write to
 * the same stored lists, so the next query shows what they did. The department route stands apart
 * and only looks up a clinic's address.
 */
import type { Control, Resolvers, Routes } from '../capability';
import { type Paging, pageOf } from '../paging';
import { knownPatient, type Patient } from '../patients/data';
import { visitsOf } from '../visits/data';
import { departmentWithId } from '../visits/departments';
import { listVisits } from '../visits/list';
import { providerWithId } from '../visits/providers';
import { entry, type Message, messagesOf, newThread, routineThread, threadAbout } from './data';
import { suggestedProvidersOf } from './providers';
import { knownMessage, messagingMutations } from './sending';

/**
 * The care team's side has no name when no provider is found. A patient without a name is shown as
 * a single space.
 */
const threadOf = (patient: Patient, message: Message) => {
  const provider = providerWithId(message.providerId);
  const careTeam = { displayName: provider?.displayName, providerId: provider?.providerId, provider };
  const self = { displayName: `${patient.firstName ?? ''} ${patient.lastName ?? ''}` };
  const messageThreads = message.entries.map((one, at) => ({
    ...one,
    isReply: at > 0,
    sender: one.from === 'patient' ? self : careTeam,
    recipient: one.from === 'patient' ? careTeam : self,
  }));
  // Gives the entries in both orders, oldest first and newest first. The copy matters, since
  // reverse works in place and would turn messageThreads around too.
  return { ...message, messageThreads, messageList: [...messageThreads].reverse() };
};

/**
 * Relies on entries being stored oldest first. A thread without entries counts as 0 and sorts to
 * the end.
 */
const latestOf = ({ entries }: Message) => entries.at(-1)?.timestamp ?? 0;

export const serviceLayer = {
  Patient: {
    // Without includeTestResults only threads remain. The filter returns a new array, so sorting
    // leaves the stored order alone, and paging comes last so that the total counts just the
    // messages that passed the filter.
    messages: (
      patient: Patient,
      { includeTestResults, ...paging }: Paging & { includeTestResults?: boolean },
    ) =>
      pageOf(
        messagesOf(patient)
          // A result that has a thread is listed as that thread.
          .filter(
            ({ documentType, documentId }) =>
              !documentType || (includeTestResults && !threadAbout(patient, documentType, documentId)),
          )
          .sort((one, other) => latestOf(other) - latestOf(one))
          .map(message => threadOf(patient, message)),
        paging,
      ),
    // Looks for threads only: the id of a test result row ends in the 404 of knownMessage.
    messageByThreadId: (patient: Patient, { messageThreadId }: { messageThreadId: number }) =>
      threadOf(patient, knownMessage(patient, messageThreadId)),
    // The visits are asked for in descending order from a very early date, so the first one with
    // this provider is the latest.
    suggestedProviders: (patient: Patient) =>
      suggestedProvidersOf(patient).map(suggested => ({
        ...providerWithId(suggested.providerId),
        ...suggested,
        mostRecentPatientAppointment: listVisits(visitsOf(patient), {
          showPast: true,
          startDate: '1900-01-01',
          sortOrder: 'desc',
        }).find(({ providerId }) => providerId === suggested.providerId)?.startDateTime,
      })),
    // The documentId here is that of the test result, taken from the link, while messageThreadId
    // is the thread's own. One unread entry makes the whole thread unread.
    associatedMessageThreads: (patient: Patient) =>
      messagesOf(patient)
        .filter(({ about }) => about)
        .map(({ about, documentId, entries }) => ({
          ...about,
          messageThreadId: documentId,
          isRead: !entries.some(({ unread }) => unread),
        })),
  },
  Mutation: { messaging: (_, __, { patient }) => patient },
  MessagingMutations: messagingMutations,
} satisfies Resolvers;

export const routes = {
  'GET /care-engine/v2/departments/:id': (_, c) => {
    // Both query values are checked before the lookup. An unknown clinic is no error, though: it
    // gives status 200 with null data.
    if (c.req.query('system') !== 'athena' || !c.req.query('practice'))
      return c.json({ error: 'Bad request' }, 400);
    const found = departmentWithId(Number(c.req.param('id')));
    if (!found) return c.json({ data: null });
    const { departmentId, address, address2, city, state, zipCode: zip } = found;
    return c.json({
      data: { departmentid: String(departmentId), address, address2, city, state, zip, imageurl: '' },
    });
  },
} satisfies Routes;

export const control = {
  all: (world, email: string) => messagesOf(knownPatient(world, email)),
  /** Starts a thread as the care team. Returns its id. */
  write: (world, email: string, subject: string, text: string) => {
    const thread = newThread(subject, [entry('careTeam', text, 0, true)], { providerId: 11 });
    messagesOf(knownPatient(world, email)).push(thread);
    return thread.documentId;
  },
  /** Replies in a thread as the care team. */
  answer: (world, email: string, threadId: number, text: string) =>
    void knownMessage(knownPatient(world, email), threadId).entries.push(entry('careTeam', text, 0, true)),
  // The answers are 1, 2, 3 and so on days old, so the first thread added is the newest of them.
  addThreads: (world, email: string, count: number) =>
    void messagesOf(knownPatient(world, email)).push(
      ...Array.from({ length: count }, (_, at) => routineThread(at, at + 1)),
    ),
} satisfies Control;
