import { act, render, screen } from '@testing-library/react-native';
import { PdfFrame } from './PdfFrame.web';

const fetchFails = () => Promise.reject(new TypeError('Failed to fetch'));
const notFound = async () => ({ ok: false, status: 404 });

it.each([
  ['hands a URL that CORS blocks to the viewer', true, fetchFails, 0],
  ['reports an error offline', false, fetchFails, 1],
  ['reports an error for a missing document', true, notFound, 1],
])('in a browser it shows a spinner, then %s', async (_, onLine, fetch, errorCount) => {
  Object.assign(globalThis, { fetch, navigator: { onLine } });
  const onError = jest.fn();
  render(<PdfFrame title="Notice" address="https://vendor.example/notice.pdf" onError={onError} />);
  expect(screen.getByLabelText('Loading')).toBeTruthy();

  await act(async () => {});
  expect(onError).toHaveBeenCalledTimes(errorCount);
  expect(
    screen.UNSAFE_queryAllByProps({ src: 'https://vendor.example/notice.pdf#toolbar=0&view=FitH' }),
  ).toHaveLength(1 - errorCount);
});
