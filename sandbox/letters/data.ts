/*
 * Builds the sample letters of a patient: a care summary for most encounters, plus a fixed set
 * chosen by the patient's `records`. The helpers all end in `newLetter`, which numbers the letters
 * and fills in defaults. A letter may have its content in `html`, in `letterText`, or in neither.
 */
import { dayBefore } from '../days';
import { encountersOf } from '../encounters/data';
import type { Patient } from '../patients/data';
import { perWorld } from '../world';

export interface Letter {
  letterId: number;
  letterType: `LETTER_${'EPISODE' | 'PATIENTCARESUMMARY' | 'PATIENTCORRESPONDENCE' | 'SUMMARYCARERECORD'}`;
  createdDatetime: string;
  paperformName?: string;
  html?: string;
  letterText?: string;
  providerId?: number;
  encounterId?: number;
}

/**
 * Shared by all patients and worlds, so ids don't repeat while the module is loaded, but they
 * depend on whose letters are built first. The first is 730001.
 */
let lastId = 730_000;

/**
 * `given` is spread last, so even an explicit `providerId: undefined` replaces the default 11; the
 * letter about the annual physical uses this to have no provider.
 */
const newLetter = (given: Partial<Letter>): Letter => ({
  letterId: ++lastId,
  letterType: 'LETTER_PATIENTCORRESPONDENCE',
  createdDatetime: new Date().toISOString(),
  providerId: 11,
  ...given,
});

export const routineLetter = (daysAgo: number) =>
  newLetter({
    createdDatetime: `${dayBefore(daysAgo)}T18:00:00Z`,
    paperformName: 'Visit Note',
    letterText: 'Thank you for your visit.',
  });

/** A bullet as the practice system garbles it: its UTF-8 bytes, one character each. */
const BULLET = '\u00e2\u0080\u00a2';

/**
 * The ampersand has to come first. Otherwise the `&` of a fresh `&lt;` would be escaped again, and
 * `<` would end up as `&amp;lt;`.
 */
const encoded = (html: string) =>
  html.replaceAll('&', '&amp;').replaceAll('<', '&lt;').replaceAll('>', '&gt;');

/**
 * Encodes the finished markup, tags included, so a reader has to decode `html` once before it can
 * be rendered.
 */
const onLetterhead = ({ firstName, lastName }: Patient, title: string, lines: string[]) =>
  encoded(
    `<img src="https://practice.example/letterhead.png"></img><h2>${title}</h2><p>Dear ${firstName} ${lastName},</p>` +
      lines.map(line => `<p>${BULLET} ${line}</p>`).join('') +
      '<p>Sincerely,</p><img src="https://practice.example/signature.png"></img><p>Your care team</p>',
  );

const PLAN = ['Take lisinopril 10 mg every morning.', 'Have your blood drawn before the next visit.'];

const sampleLetters = (patient: Patient): Letter[] => {
  const dated = (daysAgo: number, given: Partial<Letter>) =>
    newLetter({ createdDatetime: `${dayBefore(daysAgo)}T18:00:00Z`, ...given });
  // The form's name also becomes the heading inside the letter.
  const form = (paperformName: string, lines: string[]) => ({
    paperformName,
    html: onLetterhead(patient, paperformName, lines),
  });

  // Every fourth encounter has no letter.
  const careSummaries = encountersOf(patient)
    .filter((_, at) => at % 4 !== 3)
    .map(({ encounterId, date, providerId }) =>
      newLetter({
        letterType: 'LETTER_PATIENTCARESUMMARY',
        createdDatetime: `${date}T18:00:00Z`,
        encounterId,
        providerId,
        ...form('Patient Care Summary', PLAN),
      }),
    );
  // `letterText` is plain text and isn't encoded: the `<` before 100 and the line break stay as
  // they are.
  const few = [
    dated(
      19,
      form('Work/School Excuse', ['You were seen in our office.', 'You may return after two days of rest.']),
    ),
    dated(40, {
      paperformName: 'Cholesterol Results',
      letterText:
        'Your cholesterol is a little high.\nWe aim for LDL <100 mg/dL and will test again in spring.',
    }),
  ];
  const more = [
    dated(95, {
      providerId: 12,
      ...form('Referral to Cardiology and Cardiac Electrophysiology for Further Evaluation', [
        'Please call to arrange your visit.',
      ]),
    }),
    dated(210, { letterText: 'It is time for your annual physical.', providerId: undefined }),
    dated(260, { paperformName: 'Scanned form without text' }),
    dated(5, {
      letterType: 'LETTER_SUMMARYCARERECORD',
      providerId: 13,
      ...form('Summary of Care Record', PLAN),
    }),
    dated(150, {
      letterType: 'LETTER_EPISODE',
      paperformName: 'Episode Summary',
      letterText: 'Bronchitis, resolved.\nNo further treatment is needed.',
    }),
  ];
  // Care summaries don't depend on `records`, so a patient with `none` still has them if there are
  // encounters. The result is unsorted; the resolver sorts it.
  return [...careSummaries, ...{ many: [...few, ...more], few, none: [] }[patient.records]];
};

/**
 * The control in `index.ts` pushes new letters into the array that this returns.
 */
export const lettersOf = perWorld(sampleLetters);
