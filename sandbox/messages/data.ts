/*
 * Builds the message list that each patient starts with and the helpers that make new threads and
 * entries. One list holds two kinds of message: threads, whose documentType is null, and rows that
 * stand for a test result and carry that result's id and type. The amount of sample data picks the
 * builder, and the list is kept through perWorld. Callers change that list and its entries in
 * place, so they must get the same array each time.
 */
import type { Patient } from '../patients/data';
import { type TestResult, testResultsOf } from '../testResults/data';
import { perWorld } from '../world';

export type DocumentType = 'IMAGING_RESULT' | 'LAB_RESULT';

export interface Entry {
  text: string;
  /** Seconds. */
  timestamp: number;
  unread: boolean;
  from: 'patient' | 'careTeam';
}

export interface Message {
  subject: string;
  documentId: number;
  /** Set if the message represents a test result. */
  documentType: DocumentType | null;
  messageType: string;
  /** Without one, the thread is with the office staff. */
  providerId?: number | null;
  departmentId?: number;
  /** The test result that this thread asks about. */
  about?: { documentId: number; documentType: DocumentType };
  /** Oldest first. */
  entries: Entry[];
}

/**
 * Shared by the threads of all patients and raised before use, so the first thread gets 7101.
 */
let lastId = 7100;

export const entry = (from: Entry['from'], text: string, daysAgo = 0, unread = false): Entry => ({
  from,
  text,
  unread,
  timestamp: Math.floor(Date.now() / 1000 - daysAgo * 86_400),
});

/**
 * The extra fields are spread last and so replace the defaults, even the id.
 */
export const newThread = (subject: string, entries: Entry[], more?: Partial<Message>): Message => ({
  subject,
  documentId: ++lastId,
  documentType: null,
  messageType: 'PATIENTCASE_CLINICALQUESTION',
  entries,
  ...more,
});

const TOPICS = [
  [
    'CLINICALQUESTION',
    'Question about my blood pressure',
    'My readings were higher this week. Should I worry?',
    'Keep a log for two weeks and send it to me.',
  ],
  [
    'REFILL',
    'Prescription refill',
    'I am running low on lisinopril.',
    'We sent the refill to your pharmacy.',
  ],
  [
    'BILLING',
    'Billing question',
    'I got two invoices for one visit.',
    'The second invoice was a mistake. Please ignore it.',
  ],
  ['APPOINTMENT', 'Moving my visit', 'Could I come in the afternoon instead?', 'Yes, we moved it to 3 pm.'],
  ['ADMINISTRATIVE', 'Update my record', 'Please add my new phone number.', 'Your record is up to date.'],
];

/**
 * Any whole number from 0 up works, because the topics repeat after five. For example, 7 gives the
 * billing topic, which has no provider, while 5 gives the blood pressure topic with provider 11 +
 * 2 = 13. The question is one day older than the answer.
 */
export const routineThread = (at: number, daysAgo: number) => {
  const [type, subject, question, answer] = TOPICS[at % TOPICS.length];
  const providerId = ['BILLING', 'APPOINTMENT'].includes(type) ? null : 11 + (at % 3);
  return newThread(subject, [entry('patient', question, daysAgo + 1), entry('careTeam', answer, daysAgo)], {
    messageType: `PATIENTCASE_${type}`,
    providerId,
  });
};

/**
 * Twelve weekly pairs, oldest first: week 1 reads 140/88 and was sent 87 days ago, week 12 reads
 * 129/87 and was sent 10 days ago. Each answer follows a day later.
 */
const readings = Array.from({ length: 12 }, (_, week) => [
  entry(
    'patient',
    `Week ${week + 1}: my morning average was ${140 - week}/${88 - (week % 5)}.`,
    87 - week * 7,
  ),
  entry('careTeam', 'Thank you. Stay on the same dose and write again next week.', 86 - week * 7),
]).flat();

/**
 * Takes the type first so that the inner function fits map, whose index marks just the first
 * result of each list as unread. The id is the result's own and does not come from lastId, so a
 * lookup has to compare the type as well.
 */
const resultRow =
  (documentType: DocumentType) =>
  (result: TestResult, at: number): Message => ({
    subject: result.description ?? 'Test result',
    documentId: result.id,
    documentType,
    messageType: documentType === 'LAB_RESULT' ? 'PATIENTCASE_LABS' : 'PATIENTCASE_IMAGING',
    providerId: result.providerId,
    entries: [
      {
        from: 'careTeam',
        text: result.patientNote ?? 'Your result is ready to view.',
        timestamp: Math.floor(Date.parse(result.date ?? '') / 1000),
        unread: at === 0,
      },
    ],
  });

const manyMessages = (patient: Patient) => {
  const { lab, imaging } = testResultsOf(patient);
  // Two entries share this timestamp, so only their place in the array tells which came first.
  const sameSecond = entry('careTeam', 'Please bring the list of your medications.', 4, true);
  // This result also gets a row of its own below, which covers the case of a result that already
  // has a thread. The patient needs at least two imaging results.
  const asked = imaging[1];
  return [
    newThread(
      'Your blood pressure log',
      [...readings, entry('careTeam', 'These numbers are at your goal. Well done!', 1, true)],
      { providerId: 12 },
    ),
    newThread(
      'Before your next visit',
      [sameSecond, { ...sameSecond, text: 'And your insurance card, too.', unread: false }],
      { messageType: 'PATIENTCASE_APPOINTMENT' },
    ),
    newThread(
      asked.description ?? '',
      [
        entry('patient', 'Does this rule out an irregular heartbeat?', 11),
        entry('careTeam', 'It does for the time of the recording.', 10),
      ],
      {
        providerId: asked.providerId,
        about: { documentId: asked.id, documentType: 'IMAGING_RESULT' },
      },
    ),
    ...Array.from({ length: 27 }, (_, at) => routineThread(at, 15 + at * 40)),
    ...lab.slice(0, 4).map(resultRow('LAB_RESULT')),
    ...imaging.slice(0, 2).map(resultRow('IMAGING_RESULT')),
  ];
};

/**
 * Functions rather than ready lists, so that ids and times are made when a patient's messages are
 * first needed.
 */
const samples: Record<Patient['records'], (patient: Patient) => Message[]> = {
  many: manyMessages,
  few: () => [
    newThread('Welcome', [entry('careTeam', 'Write to us whenever you need us.', 90)], { providerId: 11 }),
  ],
  none: () => [],
};

export const messagesOf = perWorld((patient: Patient) => samples[patient.records](patient));

/**
 * A null type finds nothing, because a thread without a linked result yields undefined here, which
 * is not null.
 */
export const threadAbout = (patient: Patient, documentType: DocumentType | null, documentId: number) =>
  messagesOf(patient).find(
    ({ about }) => about?.documentType === documentType && about.documentId === documentId,
  );
