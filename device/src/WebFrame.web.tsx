import { useEffect, useImperativeHandle, useLayoutEffect, useRef, useState } from 'react';
import { iframeStyle } from './iframeStyle.web';
import { pageOriginOf } from './pageOriginOf';
import type { WebFrameHtmlProps, WebFramePageProps, WebFrameProps } from './WebFrame.types';

const HTML_SANDBOX = 'allow-popups allow-popups-to-escape-sandbox';
const PAGE_SANDBOX = `allow-scripts allow-same-origin allow-forms allow-modals allow-downloads ${HTML_SANDBOX}`;
const PAGE_PERMISSIONS = 'camera; microphone; geolocation; fullscreen';

const Letter = ({ html, title, font, style }: WebFrameHtmlProps) => {
  const [cleaner, setCleaner] = useState<typeof import('./sanitizeHtml') | Error>();
  // Lazy-loaded: this file is in the main bundle, and the HTML parser is large.
  useEffect(() => void import('./sanitizeHtml').then(setCleaner, setCleaner), []);
  if (cleaner instanceof Error) throw cleaner;

  // Keeps the frame's place, so that what stands below doesn't jump.
  if (!cleaner) return <div style={iframeStyle(style)} />;

  return (
    <iframe
      title={title}
      srcDoc={cleaner.sanitizeHtml(html, '', font)}
      sandbox={HTML_SANDBOX}
      style={iframeStyle(style)}
    />
  );
};

const Page = ({
  url,
  origin,
  title,
  style,
  ref,
  incognito,
  sessionItems,
  onMessage,
  ...events
}: WebFramePageProps & { origin: string }) => {
  const frame = useRef<HTMLIFrameElement>(null);
  const pagesLoaded = useRef(0);
  const isOurs = origin === location.origin;

  /** The page's document, if it has the expected origin and the browser allows access. */
  const ownDocument = () => (isOurs ? frame.current?.contentDocument : null);

  useImperativeHandle(ref, () => ({
    post: message => frame.current?.contentWindow?.postMessage(message, origin),
    run(script) {
      const element = ownDocument()?.createElement('script');
      if (!element) return;
      element.textContent = script;
      ownDocument()?.documentElement.append(element);
      element.remove();
    },
    reload() {
      pagesLoaded.current = 0;
      if (frame.current) frame.current.src = url;
    },
    goBack() {
      // On the frame's first page, going back would leave the app's own page.
      if (pagesLoaded.current < 2) return;
      pagesLoaded.current -= 2; // going back counts as a load too
      history.back();
    },
  }));

  // A same-origin frame shares this page's session storage, which an incognito frame couldn't see. The items
  // are set before its first script runs, and removed when it unmounts.
  useLayoutEffect(() => {
    if (!isOurs || !sessionItems) return;
    const items = Object.entries(sessionItems);
    for (const [name, value] of items) sessionStorage.setItem(name, value);
    return () => {
      for (const [name] of items) sessionStorage.removeItem(name);
    };
  }, [isOurs, sessionItems]);

  useEffect(() => {
    if (!onMessage) return;
    const listen = (event: MessageEvent) => {
      if (event.source === frame.current?.contentWindow && event.origin === origin) onMessage(event.data);
    };
    window.addEventListener('message', listen);
    return () => window.removeEventListener('message', listen);
  }, [origin, onMessage]);

  return (
    <iframe
      ref={frame}
      title={title}
      src={url}
      sandbox={PAGE_SANDBOX}
      allow={PAGE_PERMISSIONS}
      style={iframeStyle(style)}
      onLoad={() => {
        pagesLoaded.current += 1;
        events.onLoad?.(!isOurs || Boolean(ownDocument()));
      }}
      {...(incognito && !(isOurs && sessionItems) && { credentialless: '' })}
    />
  );
};

export const WebFrame = (props: WebFrameProps) => {
  if (props.html !== undefined) return <Letter {...props} />;
  const origin = pageOriginOf(props.url);
  return origin && <Page {...props} origin={origin} />;
};
