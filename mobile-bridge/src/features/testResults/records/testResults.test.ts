/*
 * Pins the rules that turn raw lab and imaging records into what the patient sees. The first test
 * feeds both kinds through the merge and checks order, ties and dropped entries together. The
 * others call one rule each from small tables, covering flags, range text, the review notice and
 * the guide check. The notice tests share a reviewed result as their base and change only the
 * fields under test.
 */
import { mergeAndSortResults } from './mergeAndSortResults';
import {
  getAnalyteDescription,
  getAnalyteFlag,
  getReviewNotice,
  hasPositiveOrNegativeValue,
} from './resultRules';
import type { LabDetails } from './TestResult';

test('labs and imaging are merged by time, labs first on a tie, without unreleased or nameless imaging results', () => {
  const lab = (
    labResultId: number,
    portalPublishedDatetime: string | null,
    description: string | null = 'Lab',
  ) => ({
    labResultId,
    description,
    portalPublishedDatetime,
  });
  const image = (
    imagingResultId: number | null,
    createdDatetime: string | null,
    documentDescription = 'X-ray',
  ) => ({
    imagingResultId,
    documentDescription,
    createdDatetime,
  });
  const noon = '2026-03-02T12:00:00Z';

  // Lab 4's local time is 13:00 UTC, so it ranks above the noon results although its clock time
  // looks earlier. Labs 1 and 2 show that an unreadable date sorts last and a null description
  // becomes an empty string. Lab 3 and images 0, 6 and 7 must vanish: no date, an id of zero, no
  // name, and no id or date.
  const merged = mergeAndSortResults(
    [lab(1, 'soon'), lab(2, noon, null), lab(3, null), lab(4, '2026-03-02T06:00:00-07:00')],
    [image(2, noon), image(5, '2026-03-03T00:00:00Z'), image(0, noon), image(6, noon, ''), image(7, null)],
  );
  expect(merged.map(({ type, id }) => `${type} ${id}`)).toEqual([
    'imaging 5',
    'lab 4',
    'lab 2',
    'imaging 2',
    'lab 1',
  ]);
  expect(merged[2].description).toBe('');
});

test.each([
  ['Normal', undefined],
  ['', undefined],
  ['ABNORMAL', 'ABNORMAL'],
])('the flag "%s" shows as %s', (abnormalFlag, flag) => {
  expect(getAnalyteFlag({ abnormalFlag })).toBe(flag);
});

test.each([
  ['70-99', 'mg/dL', 'Fasting.', 'Normal range: 70-99 mg/dL\n\nFasting.'],
  ['70-99', null, 'Fasting.', 'Fasting.'],
  [null, 'mg/dL', null, undefined],
])('the range %s, units %s and note %s are described as %j', (referenceRange, units, note, body) => {
  expect(getAnalyteDescription({ referenceRange, units, note })).toBe(body);
});

/**
 * The changes are spread last, so they override the base, and a null there really replaces the
 * value.
 */
const details = (changes: object) =>
  ({
    labResultId: 1,
    status: 'NOTIFY',
    patientNote: 'All is well.',
    provider: { displayName: 'Dr. Lee', specialty: 'Cardiology' },
    ...changes,
  }) as LabDetails;

const unreviewed = expect.objectContaining({
  isReviewed: false,
  body: expect.stringMatching(/^Your provider has not/),
});

// A brand heading comes without a specialty. The status match is case-sensitive: CLOSED without a
// provider gives no notice, while lower-case closed counts as not reviewed.
test.each([
  [{}, { isReviewed: true, heading: 'Dr. Lee', specialty: 'Cardiology', body: 'All is well.' }],
  [
    { department: { brand: 'ORIOLE' } },
    { isReviewed: true, heading: 'Oriole care team', body: 'All is well.' },
  ],
  [{ provider: null }, { isReviewed: true, heading: '', body: 'All is well.' }],
  [{ provider: null, status: 'CLOSED' }, undefined],
  [{ patientNote: null }, undefined],
  [{ status: 'closed' }, unreviewed],
  [{ status: null }, unreviewed],
])('the review notice of a result with %j', (changes, notice) => {
  expect(getReviewNotice(details(changes))).toEqual(notice);
});

test('while a part is missing, a note shows, and no result without a status is called unreviewed', () => {
  expect(getReviewNotice(details({ provider: null, status: 'CLOSED' }), true)?.body).toBe('All is well.');
  expect(getReviewNotice(details({ status: null }), true)?.body).toBe('All is well.');
  expect(getReviewNotice(details({ status: null, patientNote: null }), true)).toBeUndefined();
});

// The null analyte comes first to show that an empty value neither matches nor stops the search.
test.each([
  ['POSITIVE', true],
  ['Gram-negative rods', false],
])('the value "%s" needs the guide: %s', (value, isAsked) => {
  expect(hasPositiveOrNegativeValue(details({ analytes: [{ value: null }, { value }] }))).toBe(isAsked);
});
