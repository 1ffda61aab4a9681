import { files } from '@wren/device';
import type { AppContextType } from '../contract';
import { generateResultsHTML, type LabResult, type ReportPatient } from './testResultReport';
import { viewPdf } from './viewPdf';

const FONT = require('@expo-google-fonts/poppins/400Regular/Poppins_400Regular.ttf');

const NOT_IN_NAMES = /[/\\?%*:|"<>]/g;

/**
 * Generates a PDF from a test result's values and opens it. With `open` false it returns the file's URI
 * instead. On a failure it calls `onError` and returns undefined.
 */
export const createPDF_File = async (
  appContext: AppContextType,
  patient: ReportPatient | null | undefined,
  labResult: LabResult | null | undefined,
  onError: (error: unknown) => void,
  open = true,
) => {
  if (!labResult) return;
  const { description, ...result } = labResult;
  const fileName = description?.replace(NOT_IN_NAMES, '') || 'Test Results';
  try {
    // The report is readable without its font.
    const font = await files.bundled(FONT).catch(() => undefined);
    const page = generateResultsHTML({ ...result, appContext, patient, fileName, font });
    if (!open) return await files.pdfFromHtml(page, fileName);
    await viewPdf(page, fileName);
  } catch (error) {
    onError(error);
  }
};
