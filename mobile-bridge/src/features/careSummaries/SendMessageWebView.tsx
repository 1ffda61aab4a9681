import type { StackScreenProps } from '@react-navigation/stack';
import type { WebFrameHandle } from '@wren/device';
import { useLayoutEffect, useRef } from 'react';
import { RootView } from '../../chrome';
import { useSignInHandOff } from '../webView/useSignInHandOff';
import { WebPage } from '../webView/WebPage';
import type { CareSummariesRouteParams } from './routes';

const reportKeys = `window.addEventListener('keyup', ({ target }) => window.ReactNativeWebView?.postMessage(
  JSON.stringify({ input: target.getAttribute('data-testid'), value: target.value })));`;

/** The care group's web page for writing a message. It is signed in on every load. */
export const SendMessageWebView = ({
  navigation,
  route,
}: StackScreenProps<CareSummariesRouteParams, 'SendMessage'>) => {
  const { uri, title } = route.params;
  const frame = useRef<WebFrameHandle>(null);
  const { sessionItems, announce } = useSignInHandOff(frame, { announcesEveryLoad: true });

  useLayoutEffect(() => navigation.setOptions({ title }), [navigation, title]);

  const onLoad = (isOwn: boolean) => {
    if (!isOwn) return;
    announce();
    frame.current?.run(reportKeys);
  };

  return (
    <RootView edges={['left', 'right', 'bottom']}>
      <WebPage
        isInSafeArea
        ref={frame}
        title={title}
        url={uri}
        sessionItems={sessionItems}
        onLoad={onLoad}
        onError={() => console.log('The message page failed to load')}
      />
    </RootView>
  );
};
