import type {
  GetImagingResultDetailQuery,
  GetLabResultDetailQuery,
} from '../../../queries/serviceLayer.generated';

export const TestResultType = { LAB: 'lab', IMAGING: 'imaging' } as const;
export type TestResultType = (typeof TestResultType)[keyof typeof TestResultType];

/** An entry of the merged list. A lab result and an imaging result can have the same id. */
export interface TestResultSummary {
  id: number;
  description: string;
  /** ISO 8601. */
  date: string;
  type: TestResultType;
}

export type LabDetails = NonNullable<NonNullable<GetLabResultDetailQuery['patient']>['labResult']>;
type ImagingDetails = NonNullable<NonNullable<GetImagingResultDetailQuery['patient']>['imagingResult']>;
export type ResultDetails = LabDetails | ImagingDetails;
export type Analyte = NonNullable<LabDetails['analytes']>[number];

export const isLabDetails = (details?: ResultDetails): details is LabDetails =>
  details !== undefined && 'labResultId' in details;
