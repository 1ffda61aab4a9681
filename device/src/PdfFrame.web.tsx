import { useEffect, useEffectEvent, useState } from 'react';
import { ActivityIndicator } from 'react-native';
import { frameStyle } from './frameStyle';
import { iframeStyle } from './iframeStyle.web';
import type { PdfFrameProps } from './PdfFrame.types';

/** Uses the browser's PDF viewer. The bytes are always typed as a PDF, so they can never run as a page. */
export const PdfFrame = ({ title, address, onError, style }: PdfFrameProps) => {
  const [shown, setShown] = useState<string>();
  const reportError = useEffectEvent(() => onError?.());

  useEffect(() => {
    let own: string | undefined;
    let isGone = false;
    const load = async () => {
      const response = await fetch(address);
      if (!response.ok) throw new Error(`The document's server responded with ${response.status}.`);
      const bytes = await response.arrayBuffer();
      if (isGone) return;
      own = URL.createObjectURL(new Blob([bytes], { type: 'application/pdf' }));
      setShown(own);
    };
    load().catch(error => {
      if (isGone) return;
      // CORS may block the fetch; the viewer can still load the URL itself.
      const mayBeCors = error instanceof TypeError && navigator.onLine && address.startsWith('https:');
      if (mayBeCors) setShown(address);
      else reportError();
    });
    return () => {
      isGone = true;
      if (own) URL.revokeObjectURL(own);
    };
  }, [address]);

  if (!shown) return <ActivityIndicator size="large" aria-label="Loading" style={frameStyle(style)} />;
  return <iframe title={title} src={`${shown}#toolbar=0&view=FitH`} style={iframeStyle(style)} />;
};
