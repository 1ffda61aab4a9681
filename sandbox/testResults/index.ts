/*
 * Answers GraphQL queries about a patient's lab and imaging results, serves one fixed PDF guide
 * and lets tests fetch a result's stored page. Lists and single lookups run through the same
 * mapper, so an item in a list has the same fields as the one fetched by id. A single lookup first
 * passes knownResult, which ends an unknown id with a 404. Page requests go one step further
 * through knownPage, which asks storedPageOf to build a data URL.
 */
import { subDays } from 'date-fns';
import type { Control, Resolvers, Routes } from '../capability';
import { knownPatient, type Patient } from '../patients/data';
import { pdfResponse } from '../pdf';
import { serviceLayerError } from '../refusals';
import { departments } from '../visits/departments';
import { providerWithId } from '../visits/providers';
import { type ResultKind, type TestResult, testResultsOf } from './data';
import { contentTypeOf, storedPageOf } from './pages';

const PAGE_ID = 1;

/**
 * Searches one kind of result of one patient, so an imaging id asked for as a lab result ends in
 * the 404 too.
 */
const knownResult = (patient: Patient, kind: ResultKind, id: number) => {
  const result = testResultsOf(patient)[kind].find(result => result.id === id);
  if (!result) throw serviceLayerError(404, 'Result not found');
  return result;
};

const knownPage = (patient: Patient, kind: ResultKind, id: number, pageId: number) => {
  const result = knownResult(patient, kind, id);
  // A result has at most one page, and its id is 1. Page 2 is refused even where a page exists,
  // and page 1 is refused where the result has none.
  if (!result.page || pageId !== PAGE_ID) throw serviceLayerError(404, 'Page not found');
  return storedPageOf(patient, result);
};

/**
 * Lists the page under the same PAGE_ID that knownPage accepts, so an id taken from here can be
 * fetched. Without a page the list is empty, not null.
 */
const shared = (result: TestResult) => ({
  ...result,
  portalPublishedDatetime: result.date,
  provider: providerWithId(result.providerId),
  pages: result.page ? [{ pageId: PAGE_ID, pageOrdering: 1, contentType: contentTypeOf(result) }] : [],
});

/**
 * The lab date is one day before publication: 2026-03-05T10:00Z becomes 2026-03-04T10:00Z. The &&
 * leaves a missing date as it is, because toISOString throws on an invalid one. The department is
 * the first of its brand in the list, which is 201 for urgent care and 101 otherwise.
 */
const asLabResult = (result: TestResult) => ({
  ...shared(result),
  labResultId: result.id,
  labResultDatetime: result.date && subDays(result.date, 1).toISOString(),
  analytes: result.analytes ?? [],
  department: departments.find(
    ({ brand }) => brand === (result.isFromUrgentCare ? 'ORIOLE' : 'KESTREL_HEALTH'),
  ),
  performingLabName: 'Sonoran Clinical Laboratories',
  performingLabAddress1: '1255 West Washington Street',
  performingLabCity: 'Tempe',
  performingLabState: 'AZ',
  performingLabZip: '85281',
});

const asImagingResult = (result: TestResult) => ({
  ...shared(result),
  imagingResultId: result.id,
  documentDescription: result.description,
  createdDatetime: result.date,
  createdUser: 'INTERFACE',
  performingFacility: {
    name: 'Papago Imaging Center',
    address: '3003 North Central Avenue',
    city: 'Phoenix',
    state: 'AZ',
    zipCode: '85012',
  },
});

const windowOf = (items: object[]) => ({ totalCount: items.length, items });

type Lab = { labResultId: number; pageId: number };
type Imaging = { imagingResultId: number; pageId: number };

export const serviceLayer = {
  Patient: {
    labResults: (patient: Patient) => windowOf(testResultsOf(patient).lab.map(asLabResult)),
    imagingResults: (patient: Patient) => windowOf(testResultsOf(patient).imaging.map(asImagingResult)),
    labResult: (patient: Patient, { labResultId }: Lab) =>
      asLabResult(knownResult(patient, 'lab', labResultId)),
    imagingResult: (patient: Patient, { imagingResultId }: Imaging) =>
      asImagingResult(knownResult(patient, 'imaging', imagingResultId)),
    labResultPage: (patient: Patient, { labResultId, pageId }: Lab) =>
      knownPage(patient, 'lab', labResultId, pageId),
    imagingResultPage: (patient: Patient, { imagingResultId, pageId }: Imaging) =>
      knownPage(patient, 'imaging', imagingResultId, pageId),
  },
} satisfies Resolvers;

export const routes = {
  'GET /documents/negative-result-guide.pdf': () =>
    pdfResponse(
      'How to read a negative result',
      'A negative result means that the test did not find what it looked for.\n\nA sample taken very early in an illness can be negative although you are infected. If your symptoms last or get worse, contact your provider.',
    ),
} satisfies Routes;

/**
 * Takes the same path as the page queries, so a test gets what the app would get, including the
 * 404 for a result without a page.
 */
export const control = {
  /** A result's stored page as the data URL that the app receives. */
  page: (world, email: string, kind: ResultKind, id: number) =>
    knownPage(knownPatient(world, email), kind, id, PAGE_ID),
} satisfies Control;
