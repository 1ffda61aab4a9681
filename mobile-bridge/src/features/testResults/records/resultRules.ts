import type { LabResult } from '../../../documents';
import { Brand } from '../../../schema/enumerations';
import { type Analyte, isLabDetails, type ResultDetails, type TestResultSummary } from './TestResult';

const REVIEWED = ['NOTIFY', 'SUBMIT', 'SUBMITTED', 'CLOSED'];

export const checkIsReviewed = (status?: string | null) => REVIEWED.includes(status ?? '');

export const getAnalytes = (details?: ResultDetails) => (isLabDetails(details) && details.analytes) || [];

export const getDepartmentBrand = (details?: ResultDetails) =>
  isLabDetails(details) ? details.department?.brand : undefined;

export const getAnalyteFlag = ({ abnormalFlag }: Pick<Analyte, 'abnormalFlag'>) =>
  abnormalFlag && abnormalFlag.toLowerCase() !== 'normal' ? abnormalFlag : undefined;

export const getAnalyteDescription = ({
  referenceRange,
  units,
  note,
}: Pick<Analyte, 'referenceRange' | 'units' | 'note'>) => {
  const range = referenceRange && units && `Normal range: ${referenceRange} ${units}`;
  return [range, note].filter(Boolean).join('\n\n') || undefined;
};

export const hasPositiveOrNegativeValue = (details?: ResultDetails) =>
  getAnalytes(details).some(({ value }) => ['positive', 'negative'].includes(value?.toLowerCase() ?? ''));

/** Whether there is anything to print when the result has no stored page. */
export const hasReportContent = (details?: ResultDetails) =>
  isLabDetails(details) ? Boolean(details.analytes?.length) : Boolean(details?.documentData);

/** What `createPDF_File` prints. The date of service is the one that the list shows. */
export const getReportData = ({ date }: TestResultSummary, details: ResultDetails): LabResult => {
  const shared = { description: details.description ?? '', providerName: details.provider?.displayName };
  if (isLabDetails(details)) {
    return {
      ...shared,
      analytes: details.analytes,
      labResultDatetime: date || details.labResultDatetime,
      performingLab: {
        name: details.performingLabName,
        address: details.performingLabAddress1,
        city: details.performingLabCity,
        state: details.performingLabState,
        zip: details.performingLabZip,
      },
    };
  }
  const { name, address, city, state, zipCode } = details.performingFacility ?? {};
  return {
    ...shared,
    documentdata: details.documentData,
    labResultDatetime: date || details.createdDatetime,
    performingLab: { name, address, city, state, zip: zipCode },
  };
};

/**
 * The texts of the review notice, or nothing when there is no notice. If a part of the result failed to load, a note
 * still shows without its status or provider, and nothing is said about a review whose status is missing.
 */
export const getReviewNotice = (details?: ResultDetails, isIncomplete = false) => {
  if (!details || !((isIncomplete && !details.status) || checkIsReviewed(details.status))) {
    return {
      isReviewed: false,
      heading: 'Your results have not been reviewed yet',
      body: 'Your provider has not reviewed your results yet, but in order to keep you informed we release your results to you as soon as they become available. ',
    };
  }
  const { patientNote, provider, status } = details;
  if (!patientNote || (status === 'CLOSED' && !provider && !isIncomplete)) return undefined;
  const isOriole = getDepartmentBrand(details) === Brand.ORIOLE;
  return {
    isReviewed: true,
    heading: isOriole ? 'Oriole care team' : (provider?.displayName ?? ''),
    specialty: isOriole ? undefined : provider?.specialty,
    body: patientNote,
  };
};
