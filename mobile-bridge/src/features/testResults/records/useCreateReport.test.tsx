/*
 * Checks what the report hook does when it is called before the patient's demographics have
 * arrived. The request hangs on a subject that the test fails by hand, so the report is still
 * waiting at that moment. A failed load must still produce a file, while a screen that has lost
 * focus must produce none.
 */
import { ApolloClient, ApolloLink, InMemoryCache } from '@apollo/client';
import { ApolloProvider } from '@apollo/client/react';
import { NavigationContext } from '@react-navigation/native';
import { act, renderHook } from '@testing-library/react-native';
import { files } from '@wren/device';
import { Subject } from 'rxjs';
import type { ResultDetails, TestResultSummary } from './TestResult';
import { useCreateReport } from './useCreateReport';

jest.mock('../../../contract', () => ({
  ...jest.requireActual('../../../contract'),
  useApp: () => ({ appContext: 'kestrel' }),
}));

test.each([
  ['is written without a name if they fail', false, 1],
  ['isn’t written once the patient has left', true, 0],
])('a report that waits for the demographics %s', async (_, hasLeft, fileCount) => {
  jest.spyOn(files, 'bundled').mockResolvedValue('');
  // Clearing drops the calls of the earlier case, so each expected count starts from zero.
  const write = jest.spyOn(files, 'pdfFromHtml').mockClear().mockResolvedValue('report.pdf');
  const demographics = new Subject<never>();
  const link = new ApolloLink(() => demographics);
  const client = new ApolloClient({ cache: new InMemoryCache(), link, devtools: { enabled: false } });
  const navigation = { isFocused: () => !hasLeft } as never;
  const { result } = renderHook(() => useCreateReport({ description: 'Lipid panel' } as TestResultSummary), {
    wrapper: ({ children }) => (
      <NavigationContext value={navigation}>
        <ApolloProvider client={client}>{children}</ApolloProvider>
      </NavigationContext>
    ),
  });

  // The promise is kept rather than awaited here, because it can't settle until the error below is
  // sent.
  const report = result.current({} as ResultDetails, () => {}, false);
  await act(async () => {
    demographics.error(new Error('Down'));
    await report;
  });
  expect(write).toHaveBeenCalledTimes(fileCount);
});
