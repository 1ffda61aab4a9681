import { act, render } from '@testing-library/react-native';
import { createRef } from 'react';
import { Linking } from 'react-native';
import { WebFrame } from './WebFrame';
import type { WebFrameHandle } from './WebFrame.types';

const mockInject = jest.fn();

jest.mock('react-native-webview', () => {
  const { useImperativeHandle } = jest.requireActual('react');
  const WebView = ({ ref }: { ref?: unknown }) => {
    useImperativeHandle(ref, () => ({ injectJavaScript: mockInject }));
    return null;
  };
  return { WebView };
});

const propsOf = (frame: React.ReactElement) => {
  const { WebView } = jest.requireMock('react-native-webview');
  return render(frame).UNSAFE_getByType(WebView).props;
};

/** Runs the injected script in a fake page at this URL. */
const given = (script: string, address: string) => {
  const kept: Record<string, string> = {};
  const page = { posted: [] as unknown[], postMessage: (...message: unknown[]) => page.posted.push(message) };
  new Function('location', 'sessionStorage', 'window', script)(
    new URL(address),
    { setItem: (name: string, value: string) => Object.assign(kept, { [name]: value }) },
    page,
  );
  return { kept, posted: page.posted };
};

const URL_OF_SERVICE = 'https://care.example/start';
const TOKEN = 'a"b\'c</script>\u2028';

test('only the exact origin gets the session items and the messages', () => {
  const ref = createRef<WebFrameHandle>();
  const { injectedJavaScriptBeforeContentLoaded: early, onLoadEnd } = propsOf(
    <WebFrame title="Care" url={URL_OF_SERVICE} sessionItems={{ wrnCognito: TOKEN }} ref={ref} />,
  );
  onLoadEnd({ nativeEvent: { url: URL_OF_SERVICE } });
  for (const script of [early, mockInject.mock.lastCall[0]]) {
    expect(given(script, 'https://care.example/other').kept).toEqual({ wrnCognito: TOKEN });
    for (const stranger of [
      'https://care.example.evil.example/',
      'http://care.example/',
      'https://care.example:444/',
    ])
      expect(given(script, stranger).kept).toEqual({});
  }

  ref.current?.post(TOKEN);
  const [message] = mockInject.mock.lastCall;
  expect(given(message, URL_OF_SERVICE).posted).toEqual([[TOKEN, 'https://care.example']]);
  expect(given(message, 'https://evil.example/').posted).toEqual([]);
});

test('only messages from the exact origin are received', () => {
  const heard = jest.fn();
  const { onMessage } = propsOf(<WebFrame title="Care" url={URL_OF_SERVICE} onMessage={heard} />);
  onMessage({ nativeEvent: { url: 'https://care.example.evil.example/', data: 'forged' } });
  onMessage({ nativeEvent: { url: 'about:blank', data: 'forged' } });
  onMessage({ nativeEvent: { url: 'https://care.example/done', data: 'booked' } });
  expect(heard.mock.calls).toEqual([['booked']]);
});

test('a page counts as the service’s own once it has loaded successfully at its exact origin', () => {
  const loaded = jest.fn();
  const { onLoadEnd } = propsOf(<WebFrame title="Care" url={URL_OF_SERVICE} onLoad={loaded} />);
  onLoadEnd({ nativeEvent: { url: URL_OF_SERVICE, code: -1009 } });
  onLoadEnd({ nativeEvent: { url: 'https://care.example.evil.example/' } });
  onLoadEnd({ nativeEvent: { url: 'https://care.example/next' } });
  expect(loaded.mock.calls).toEqual([[false], [false], [true]]);
});

test.each([
  ['letter', { html: 'Dear Ben' }],
  ['page', { url: URL_OF_SERVICE }],
])('a %s whose process the phone has ended is mounted again', (_, content) => {
  const { WebView } = jest.requireMock('react-native-webview');
  const frame = render(<WebFrame title="Care" {...content} />);
  const view = frame.UNSAFE_getByType(WebView);
  act(() => view.props.onRenderProcessGone());
  expect(frame.UNSAFE_getByType(WebView)).not.toBe(view);
});

test('only https and localhost pages load', () => {
  const { WebView } = jest.requireMock('react-native-webview');
  const loads = (url: string) =>
    render(<WebFrame title="Care" url={url} />).UNSAFE_queryByType(WebView) !== null;
  expect(['https://care.example/', 'http://localhost:8080/', 'http://127.0.0.1/'].map(loads)).not.toContain(
    false,
  );
  expect(
    ['http://care.example/', 'http://localhost.example/', 'javascript:alert(1)', 'file:///notes', ''].map(
      loads,
    ),
  ).not.toContain(true);
});

test('a letter runs no script, loads no resources and opens safe links externally', () => {
  const open = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);
  const { source, javaScriptEnabled, onShouldStartLoadWithRequest } = propsOf(
    <WebFrame
      title="Letter"
      html={`<link rel="preconnect" href="https://t.example"><base href="https://t.example">
        <img src="https://t.example/seen.png"><script>alert(1)</script>
        <a href="javascript:alert(1)">Trick</a><a href="https://clinic.example/">Clinic</a>`}
    />,
  );
  expect(javaScriptEnabled).toBe(false);
  expect(source.html).toContain("default-src 'none'");
  expect(source.html).toContain('<a href="https://clinic.example/">Clinic</a>');
  expect(source.html).not.toMatch(/t\.example|alert/);

  const follow = (url: string) => onShouldStartLoadWithRequest({ url });
  expect(
    ['about:blank', 'https://clinic.example/', 'tel:911', 'intent://pay', 'http://x.example/'].map(follow),
  ).toEqual([true, false, false, false, false]);
  expect(open.mock.calls).toEqual([['https://clinic.example/'], ['tel:911']]);
});
