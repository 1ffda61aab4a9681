/*
 * Handles what a patient does in messaging: marking as read, replying and writing a new message.
 * Each action finds its target or throws a 404, refuses bad input with a 400, and only then
 * changes the stored objects in place. Because the checks come first, a refused request leaves
 * nothing behind.
 */
import type { Patient } from '../patients/data';
import { serviceLayerError } from '../refusals';
import { testResultsOf } from '../testResults/data';
import { type DocumentType, entry, messagesOf, newThread, threadAbout } from './data';
import { suggestedProvidersOf } from './providers';

const MAX_TEXT = 3500;
const MAX_SUBJECT = 400;

/**
 * Id and type must both match, since a thread and a test result may have the same id. If the type
 * is left out or undefined, only threads are searched.
 */
export const knownMessage = (patient: Patient, id: number, type: DocumentType | null = null) => {
  const message = messagesOf(patient).find(
    ({ documentId, documentType }) => documentId === id && documentType === type,
  );
  if (!message) throw serviceLayerError(404, 'Message thread not found');
  return message;
};

/**
 * Takes any value and refuses a falsy one, so the empty string left by trimming a blank text
 * counts as a failure.
 */
const refuseUnless = (holds: unknown, reason: string) => {
  if (!holds) throw serviceLayerError(400, reason);
};

interface NewMessage {
  messageType: string;
  text: string;
  subject?: string;
  providerId?: number;
  departmentId?: number;
  associatedDocument?: { documentId: string; documentType: DocumentType };
}

const resultOf = (
  patient: Patient,
  { documentId, documentType }: { documentId: number; documentType: DocumentType },
) => {
  const result = testResultsOf(patient)[documentType === 'LAB_RESULT' ? 'lab' : 'imaging'].find(
    ({ id }) => id === documentId,
  );
  if (!result) throw serviceLayerError(404, 'Test result not found');
  return result;
};

export const messagingMutations = {
  markRead: (
    patient: Patient,
    { messageThreadId, documentType }: { messageThreadId: number; documentType?: DocumentType },
  ) => {
    for (const one of knownMessage(patient, messageThreadId, documentType).entries) one.unread = false;
    return { success: true };
  },

  replyToMessage: (
    patient: Patient,
    { messageThreadId, text }: { messageThreadId: number; text: string },
  ) => {
    const thread = knownMessage(patient, messageThreadId);
    refuseUnless(text.trim() && text.length <= MAX_TEXT, 'The text is empty or too long');
    thread.entries.push(entry('patient', text));
    return { success: true };
  },

  sendNewMessage: (
    patient: Patient,
    { messageType, text, subject, providerId, departmentId, associatedDocument }: NewMessage,
  ) => {
    // Only a refill request may have a blank text. The limit applies to the untrimmed text, and
    // exactly 3500 characters still pass.
    refuseUnless(
      (text.trim() || messageType === 'PATIENTCASE_REFILL') && text.length <= MAX_TEXT,
      'The text is empty or too long',
    );
    refuseUnless((subject ?? '').length <= MAX_SUBJECT, 'The subject is too long');
    // The id arrives as a string, but results and links are compared with strict equality against
    // numbers.
    const about = associatedDocument
      ? { ...associatedDocument, documentId: Number(associatedDocument.documentId) }
      : undefined;
    const result = about && resultOf(patient, about);
    const suggested = suggestedProvidersOf(patient).find(provider => provider.providerId === providerId);
    // A provider outside the suggested ones is accepted only when the attached result is theirs.
    // Leaving the provider out is allowed as well.
    refuseUnless(
      !providerId || suggested || providerId === result?.providerId,
      'The provider takes no messages from this patient',
    );
    // Checked only if both are given. With many records, provider 12 can be written to at clinic
    // 102, but provider 11 only at 101. A provider accepted just through the result has no clinics
    // here, so naming one is refused.
    refuseUnless(
      !providerId || !departmentId || suggested?.messagingDepartmentIds.includes(departmentId),
      'The provider takes no messages at this clinic',
    );

    // A result has one thread at most: a second message about it joins the first, and its subject,
    // type, provider and clinic are then not used.
    const begun = about && threadAbout(patient, about.documentType, about.documentId);
    const thread = begun ?? newThread(subject ?? '', [], { messageType, providerId, departmentId, about });
    if (!begun) messagesOf(patient).push(thread);
    thread.entries.push(entry('patient', text));
    return { success: true, documentId: thread.documentId };
  },
};
