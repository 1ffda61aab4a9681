/*
 * Builds the mailbox that a sample patient starts with, and defines the shapes in which messages
 * are kept. The kept shapes add fields to the contract's message types. A patient with many
 * records gets 25 received messages, one sent message and two contacts; other patients get empty
 * lists. The first few received messages are overlaid with special cases such as attachments, an
 * empty subject or a sender who takes no replies. One attachment is a PDF that is generated while
 * the module loads.
 */
import type { Patient } from '../../patients/data';
import { pdfOf } from '../../pdf';
import type { AWSDKContact, AWSDKInboxMessageDetails, AWSDKSentMessageDetails } from '../contract';

export interface Received extends AWSDKInboxMessageDetails {
  isUnread: boolean;
}

export interface Sent extends AWSDKSentMessageDetails {
  recipientNames: string[];
  topic?: string;
  /** The hash of the message that it replies to. */
  replyTo?: string;
  includesHealthSummary: boolean;
}

export interface Mailbox {
  /** Newest first, as is `sent`. */
  inbox: Received[];
  sent: Sent[];
  contacts: AWSDKContact[];
}

export const topics = [
  'Follow-up Question',
  'Schedule Appointment',
  'Prescription Question',
  'Referral Request',
  'Other',
].map((name, index) => ({ hash: `topic-${index}`, name }));

/**
 * The hash is what a client passes to address a message to this contact. The name is copied into
 * messages as their sender or recipient.
 */
const raman = { hash: 'contact-raman', name: 'Priya Raman' };
const quintanilla = { hash: 'contact-quintanilla', name: 'Daniela Quintanilla-Beauchamp' };

/**
 * Milliseconds, to match `Date.now()`.
 */
const DAY = 86_400_000;
const PICTURE =
  'iVBORw0KGgoAAAANSUhEUgAAADAAAAAwCAMAAABg3Am1AAAABlBMVEXP5vILT2zxkmilAAAAJ0lEQVRIx2NgGAVkAEYEGNUwqmFUw6iGkaeBkSjNoxoGh4ZRQA0AAATJAe5hvhf9AAAAAElFTkSuQmCC';

/**
 * Stays empty until the PDF is ready. A mailbox built before then keeps the empty attachment,
 * since the string is copied into the message.
 */
let carePlan = '';
// Generated in the background, long before the first request: a module that the journeys import can't use
// top-level await.
void pdfOf('Care plan', 'Rest, drink plenty of fluids, and rinse your nose with saline twice a day.').then(
  pdf => {
    carePlan = pdf.toString('base64');
  },
);

/**
 * A function, not a constant, so that `carePlan` is read when a mailbox is built and not when the
 * module loads. Each entry replaces fields of the generated message at the same position, so the
 * order here decides the dates: the fifth entry, a reply, is 16 days old, one day younger than the
 * sent question that it answers.
 */
const notable = (): Partial<Received>[] => [
  {
    subject: 'Your visit summary',
    isUnread: true,
    messageBody:
      '<p>Here&rsquo;s what we agreed on:</p><ul><li><b>Rest</b> &amp; fluids</li><li>A saline rinse <i>twice a day</i></li></ul><p>Read more in <a href="https://www.kestrelhealth.example/sinus">our guide</a>.</p>',
    attachments: [{ name: 'Care plan.pdf', mimeType: 'application/pdf', base64Data: carePlan }],
  },
  {
    subject: 'How to use your inhaler, and what to do when the cough keeps you awake at night',
    isUnread: true,
    messageBody: '<p>The picture shows the &ldquo;slow breath&rdquo; that we practiced.</p>',
    attachments: [{ name: 'Inhaler.png', mimeType: 'image/png', base64Data: PICTURE }],
  },
  { subject: '', messageBody: '<p>Just checking in. Are you feeling better?</p>' },
  {
    subject: 'Your receipt',
    senderName: 'Virtual Care Billing',
    canReply: false,
    messageBody: '<p>We charged $79.00 for your visit. This mailbox takes no replies.</p>',
  },
  {
    subject: 'RE: Question about my prescription',
    isUnread: true,
    messageBody:
      'Yes, take it with food.<br><br><br><b>From:</b> Maximiliana-Josephine Featherstonehaugh-Montgomery<br><b>Sent:</b> Mar 5, 2026 at 3:07 PM<br><b>Subject:</b> Question about my prescription<br><br>Should I take the tablets with food?',
  },
];

export const sampleMailbox = (patient: Patient): Mailbox => {
  if (patient.records !== 'many') return { inbox: [], sent: [], contacts: [] };
  // The extra minute keeps the newest message slightly in the past instead of at the present
  // moment.
  const daysAgo = (days: number) => new Date(Date.now() - days * DAY - 60_000).toISOString();
  const special = notable();
  // Squaring the index spreads the ages out: 0, 1, 4, 9 and so on up to 576 days, newest first as
  // `Mailbox` requires. `special[index]` is spread last so that it wins over the defaults; from
  // index 5 on it is undefined and adds nothing. The first plain message is thus "Check-in 20", 25
  // days old.
  return {
    inbox: Array.from({ length: 25 }, (_, index) => ({
      hash: `${patient.id}-inbox-${index}`,
      subject: `Check-in ${25 - index}`,
      sentAt: daysAgo(index ** 2),
      senderName: (index % 2 ? quintanilla : raman).name,
      messageBody: '<p>How have you been since our visit? Write back if anything has changed.</p>',
      attachments: [],
      canReply: true,
      isUnread: false,
      ...special[index],
    })),
    sent: [
      {
        hash: `${patient.id}-sent-0`,
        subject: 'Question about my prescription',
        sentAt: daysAgo(17),
        senderName: `${patient.firstName} ${patient.lastName}`,
        recipientNames: [raman.name],
        messageBody: '<p>Should I take the tablets with food?</p>',
        attachments: [],
        includesHealthSummary: false,
      },
    ],
    contacts: [raman, quintanilla],
  };
};
