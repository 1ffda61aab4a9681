export { createPDF_File } from './createPDF_File';
export { openFileViewer } from './openFileViewer';
export type { LabResult } from './testResultReport';
