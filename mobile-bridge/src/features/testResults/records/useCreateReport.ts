import { useNavigation } from '@react-navigation/native';
import { useApp } from '../../../contract';
import { createPDF_File } from '../../../documents';
import { useDemographics } from '../../../queries';
import { getReportData } from './resultRules';
import type { ResultDetails, TestResultSummary } from './TestResult';

/**
 * Returns `createPDF_File` for this result and patient. It waits for demographics that haven't arrived, so the report
 * lacks the patient's name only if they can't be loaded.
 */
export const useCreateReport = (testResult: TestResultSummary) => {
  const { appContext } = useApp();
  const { data, refetch } = useDemographics();
  const navigation = useNavigation();

  return async (details: ResultDetails, onError: () => void, open = true) => {
    const patient =
      data?.patient?.demographics ?? (await refetch().catch(() => undefined))?.data?.patient?.demographics;
    // The patient may have left or signed out during the wait: no file of theirs may be written or opened then.
    if (!navigation.isFocused()) return;
    return createPDF_File(appContext, patient, getReportData(testResult, details), onError, open);
  };
};
