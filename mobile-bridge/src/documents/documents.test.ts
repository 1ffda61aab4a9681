import { appUser, files } from '@wren/device';
import { AppContextType } from '../contract';
import { createPDF_File, openFileViewer } from '.';
import { generateResultsHTML, type LabResult } from './testResultReport';

const onError = jest.fn();
beforeEach(() => {
  onError.mockClear();
  jest.spyOn(console, 'log').mockImplementation(() => {});
  jest.spyOn(files, 'bundled').mockRejectedValue(new Error('no font'));
  jest.spyOn(files, 'write').mockImplementation(async (title, ending) => `file:///${title}.${ending}`);
  jest.spyOn(files, 'pdfFromHtml').mockImplementation(async (_, title) => `file:///${title}.pdf`);
  jest.spyOn(files, 'view').mockReset().mockResolvedValue();
});

const lab = { name: 'Ocotillo Lab', address: '1 Elm St', city: 'Mesa', state: 'AZ', zip: '85201' };
const sodium = { analyteName: 'sodium', value: '151', abnormalFlag: 'HIGH', referenceRange: '135-145' };
const patient = { firstName: 'Ada', lastName: 'O’Neil', dateOfBirth: '1986-04-12' };

/** The page's visible text. */
const read = (result: LabResult, appContext: AppContextType = AppContextType.kestrel) =>
  generateResultsHTML({ ...result, appContext, patient, fileName: 'Panel' })
    .replace(/<style>.*<\/style>/s, '')
    .replace(/<[^>]*>/g, ' ')
    .replaceAll('&lt;', '<')
    .replaceAll('&gt;', '>')
    .replaceAll('&quot;', '"')
    .replaceAll('&amp;', '&')
    .replace(/\s+/g, ' ');

test.each<[string, LabResult, string[], string[]]>([
  [
    'what comes from outside as typed',
    { providerName: 'Dr. <b>Marsh</b> & "Co"', analytes: [{ ...sodium, value: '<script>' }] },
    ['Ordering Provider Dr. <b>Marsh</b> & "Co"', 'sodium <script> High'],
    [],
  ],
  [
    'the values of a panel',
    { analytes: [{ ...sodium, units: 'mmol/L' }, { analyteName: 'pH' }], performingLab: lab },
    [
      'Patient Name Ada O’Neil Patient DOB 04/12/1986 Date of service Performed by Ocotillo Lab, 1 Elm St, Mesa, AZ 85201',
      'Name Value Reference range sodium 151 High Normal range: 135-145 mmol/L pH',
    ],
    ['Ordering Provider', 'pH High'],
  ],
  [
    'a text before values, and the brand’s own laboratory where one isn’t wholly known',
    { documentdata: 'No fracture.\nSeen by A.', analytes: [sodium], performingLab: { ...lab, zip: null } },
    ['Result details No fracture. Seen by A.', 'Performed by Kestrel Health Laboratory'],
    ['sodium', 'Ocotillo'],
  ],
  ['that there is nothing', { analytes: [], labResultDatetime: 'soon' }, ['No data available'], ['Invalid']],
])('a report shows %s', (_, result, shown, absent) => {
  const text = read(result);
  for (const part of shown) expect(text).toContain(part);
  for (const part of absent) expect(text).not.toContain(part);
});

test.each([
  ['data:application/pdf;base64,JVBERi0=', 'pdf'],
  ['data:image/jpg;base64,AAAA', 'jpg'],
  ['data:image/jpeg;base64,AAAA', 'jpg'],
  ['data:application/zip;base64,AAAA', 'txt'],
])('%s is saved with its file type', async (address, ending) => {
  expect(await openFileViewer('Statement', address, onError, false)).toBe(`file:///Statement.${ending}`);
  expect(files.view).not.toHaveBeenCalled();
  expect(await openFileViewer('Statement', address, onError)).toBeUndefined();
  expect(files.view).toHaveBeenCalledWith(`file:///Statement.${ending}`);
});

test('a report is named after its test', async () => {
  const print = (labResult?: LabResult) =>
    createPDF_File(AppContextType.wren, undefined, labResult, onError, false);
  expect(await print({ description: 'HIV 1/2 Ab: Screen' })).toBe('file:///HIV 12 Ab Screen.pdf');
  expect(await print({})).toBe('file:///Test Results.pdf');
  expect(await print()).toBeUndefined();
});

test('a second press while a report is being made opens nothing more', async () => {
  const press = () => createPDF_File(AppContextType.wren, patient, { analytes: [sodium] }, onError);
  await Promise.all([press(), press()]);
  expect(files.view).toHaveBeenCalledTimes(1);
  await press();
  expect(files.view).toHaveBeenCalledTimes(2);
});

test('a report that never opened, because its patient left, opens when they are back', async () => {
  const press = () => createPDF_File(AppContextType.wren, patient, { analytes: [sodium] }, onError);
  jest.spyOn(files, 'view').mockReturnValueOnce(new Promise(() => {}));
  void press();
  await new Promise(setImmediate);
  appUser.leave();
  await press();
  expect(files.view).toHaveBeenCalledTimes(2);
});

test('each failure is reported once', async () => {
  const failure = new Error('no room');
  const calls = [
    () => openFileViewer('Statement', 'data:application/pdf;base64,AAAA', onError),
    () => createPDF_File(AppContextType.kestrel, patient, {}, onError),
  ];
  for (const facility of ['write', 'pdfFromHtml', 'view'] as const) {
    jest.spyOn(files, facility).mockRejectedValue(failure);
  }
  for (const call of calls) expect(await call()).toBeUndefined();
  expect(onError.mock.calls).toEqual([[failure], [failure]]);
});
