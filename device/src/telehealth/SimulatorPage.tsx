import { use, useEffect, useEffectEvent, useState } from 'react';
import { SafeAreaView } from 'react-native-safe-area-context';
import { CoveredContext, Modal } from '../Modal';
import { WebFrame } from '../WebFrame';
import type { AmwellEvent } from './records.types';
import { emit, PAGE_CHANNEL, simulator } from './simulator';

const FILL = { flex: 1 };

const endVisit = (payload: AmwellEvent) => emit({ channel: 'AmwellEvent', payload, closesPage: true });

/** The simulator's waiting room and visit, on top of the app. The native module has its own screens. */
export const TelehealthSimulatorPage = () => {
  const [url, setUrl] = useState<string>();
  const isCovered = use(CoveredContext);

  const show = useEffectEvent((page?: string) => {
    // Behind the lock an open visit may close, but none opens.
    if (!page || !isCovered) setUrl(page);
  });
  useEffect(() => simulator()?.addListener(PAGE_CHANNEL, (page?: string) => show(page)).remove, []);

  if (!url) return null;
  return (
    // Only the page's own buttons leave a visit, not Android's back button.
    <Modal aria-label="Video visit" onRequestClose={() => {}}>
      <SafeAreaView style={FILL}>
        <WebFrame
          title="Video visit"
          url={url}
          style={FILL}
          onMessage={data => endVisit(JSON.parse(data))}
          onError={() => endVisit({ eventName: 'failed' })}
        />
      </SafeAreaView>
    </Modal>
  );
};
