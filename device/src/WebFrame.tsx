import { useImperativeHandle, useRef } from 'react';
import { Linking, Platform, View } from 'react-native';
import { WebView } from 'react-native-webview';
import { frameStyle } from './frameStyle';
import { originOf } from './originOf';
import { pageOriginOf } from './pageOriginOf';
import { SAFE_LINK, sanitizeHtml } from './sanitizeHtml';
import { useRevival } from './useRevival';
import type { WebFrameHtmlProps, WebFramePageProps, WebFrameProps } from './WebFrame.types';

const Letter = ({ html, title, font }: WebFrameHtmlProps) => {
  const { key, ...revival } = useRevival();
  return (
    <WebView
      key={key}
      {...revival}
      accessibilityLabel={title}
      source={{ html: sanitizeHtml(html, '', font) }}
      originWhitelist={['*']}
      javaScriptEnabled={false}
      domStorageEnabled={false}
      setSupportMultipleWindows={false}
      onShouldStartLoadWithRequest={({ url }) => {
        if (SAFE_LINK.test(url)) void Linking.openURL(url).catch(() => undefined);
        return url === 'about:blank';
      }}
    />
  );
};

const Page = ({
  url,
  origin,
  title,
  ref,
  incognito,
  sessionItems = {},
  ...events
}: WebFramePageProps & { origin: string }) => {
  const view = useRef<WebView>(null);
  const { key, ...revival } = useRevival();

  // The script checks the origin itself: the page may have navigated since.
  const onlyThere = (script: string) =>
    `if (location.origin === ${JSON.stringify(origin)}) {\n${script}\n}\ntrue;`;
  const run = (script: string) => view.current?.injectJavaScript(onlyThere(script));

  useImperativeHandle(ref, () => ({
    run,
    post: message => run(`window.postMessage(${JSON.stringify(message)}, location.origin);`),
    reload: () => view.current?.reload(),
    goBack: () => view.current?.goBack(),
  }));

  const keepItems = Object.entries(sessionItems)
    .map(([name, value]) => `sessionStorage.setItem(${JSON.stringify(name)}, ${JSON.stringify(value)});`)
    .join('\n');

  return (
    <WebView
      key={key}
      {...revival}
      // On iOS the view itself lives on, with its page and cookies.
      onContentProcessDidTerminate={() => view.current?.reload()}
      ref={view}
      accessibilityLabel={title}
      source={{ uri: url }}
      // The whitelist only matches prefixes; everything injected is guarded by an exact origin check.
      originWhitelist={['https://*', origin]}
      // Android would also sign the patient out of the pages in other frames: cookies are the app's there.
      incognito={incognito && Platform.OS === 'ios'}
      allowsInlineMediaPlayback
      // Otherwise Android loads the links that open a window where nobody sees them.
      setSupportMultipleWindows={false}
      injectedJavaScriptBeforeContentLoaded={keepItems ? onlyThere(keepItems) : undefined}
      onMessage={({ nativeEvent }) => {
        if (originOf(nativeEvent.url) === origin) events.onMessage?.(nativeEvent.data);
      }}
      onLoadEnd={({ nativeEvent }) => {
        // Android may have run the script above while the previous page was still loaded.
        if (keepItems) run(keepItems);
        events.onLoad?.(!('code' in nativeEvent) && originOf(nativeEvent.url) === origin);
      }}
      onError={events.onError}
    />
  );
};

const Content = (props: WebFrameProps) => {
  if (props.html !== undefined) return <Letter {...props} />;
  const origin = pageOriginOf(props.url);
  return origin && <Page {...props} origin={origin} />;
};

export const WebFrame = (props: WebFrameProps) => (
  <View style={frameStyle(props.style)}>
    <Content {...props} />
  </View>
);
