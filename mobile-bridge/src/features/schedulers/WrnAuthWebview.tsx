import type { WebFrameHandle } from '@wren/device';
import type { RefObject } from 'react';
import { WebPage } from '../webView/WebPage';
import { useWrnAuthWebviewEvents } from './useWrnAuthWebviewEvents';

interface WrnAuthWebviewProps {
  ref: RefObject<WebFrameHandle | null>;
  uri: string;
  /** Runs in each page before the sign-in messages are posted. */
  injectedJavaScript?: string;
  isInSafeArea?: boolean;
  onMessage?: (text: string) => void;
  onError?: () => void;
}

/** A web view that signs the patient in to every page of `uri`'s origin. */
export const WrnAuthWebview = ({ ref, uri, injectedJavaScript, ...page }: WrnAuthWebviewProps) => {
  const { sessionItems, signIn } = useWrnAuthWebviewEvents(ref);

  const startPage = () => {
    if (injectedJavaScript) ref.current?.run(injectedJavaScript);
    signIn();
  };

  return (
    <WebPage ref={ref} title="Scheduler" url={uri} sessionItems={sessionItems} onLoad={startPage} {...page} />
  );
};
