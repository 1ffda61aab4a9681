/*
 * Shows a website below a header that its pages can alter. The options set the start address, the
 * form of the header and the buttons it may have, and a page's navigation message then adjusts the
 * title and buttons. A finished booking reloads the visit lists and leaves the screen. Each parsed
 * message is also passed to the host.
 */
import { useNavigation } from '@react-navigation/native';
import type { WebFrameHandle } from '@wren/device';
import { useCallback, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { handleGoBack, RootView, withScrollAnimation } from '../../chrome';
import { useApp } from '../../contract';
import { reloadVisitLists } from '../visits/forgetVisitLists';
import { readPageMessage } from './readPageMessage';
import { ScreenHeader, StackHeader } from './SchedulerHeader';
import { useSchedulerOptions } from './useSchedulerOptions';
import { WrnAuthWebview } from './WrnAuthWebview';

interface PageMessage {
  event: string;
  body: { canGoBack?: boolean; canClose?: boolean; title?: string };
}

/** The primary-care scheduler's website, whose pages control the header. */
export const WrnAuthSchedulerScreen = withScrollAnimation(() => {
  const { appContext } = useApp();
  const navigation = useNavigation();
  const { initialUrl, hideHeader, hasDefaultHeader, injectedJavaScript, ...options } = useSchedulerOptions();
  const { onBack, onClose, onMessage } = options;
  const frame = useRef<WebFrameHandle>(null);
  const [page, setPage] = useState({ title: options.title, canGoBack: true, canClose: true });

  const leave = useCallback(() => {
    // A press and a booking message may both ask to leave. The focus check keeps the second from
    // going back once more.
    if (navigation.isFocused()) handleGoBack(appContext, navigation);
  }, [appContext, navigation]);
  // A given onBack replaces the step back in the web view's history. The callback is memoized
  // because StackHeader sets its options anew whenever it changes.
  const goBack = useCallback(() => (onBack ? onBack() : frame.current?.goBack()), [onBack]);
  const close = useCallback(() => {
    leave();
    onClose?.();
  }, [leave, onClose]);

  const handleMessage = async (text: string) => {
    const message = readPageMessage<PageMessage>(text);
    if (!message) return;
    if (message.event === 'navigation') {
      const { title, canGoBack, canClose } = message.body ?? {};
      // Only the reported fields change: a body of { canGoBack: false } hides the back button and
      // keeps the title and the close button.
      setPage(shown => ({
        title: title ?? shown.title,
        canGoBack: canGoBack ?? shown.canGoBack,
        canClose: canClose ?? shown.canClose,
      }));
    }
    if (message.event === 'bookingDone') {
      // Leaving waits for this, and so does passing the message on to the host below.
      await reloadVisitLists();
      leave();
    }
    onMessage?.(message);
  };

  // Header and root change together, as a header drawn inside the screen needs a different frame
  // from one drawn by the stack.
  const Header = hasDefaultHeader ? ScreenHeader : StackHeader;
  const Root = hasDefaultHeader ? RootView : View;
  return (
    <Root style={styles.full}>
      {!hideHeader && (
        <Header
          title={page.title}
          onBack={options.showBackButton && page.canGoBack ? goBack : undefined}
          onClose={options.showCloseButton && page.canClose ? close : undefined}
        />
      )}
      <WrnAuthWebview
        ref={frame}
        uri={initialUrl}
        injectedJavaScript={injectedJavaScript}
        isInSafeArea={hasDefaultHeader}
        onMessage={handleMessage}
      />
    </Root>
  );
});

const styles = StyleSheet.create({ full: { flex: 1 } });
