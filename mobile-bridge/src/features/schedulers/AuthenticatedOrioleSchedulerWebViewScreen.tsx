/*
 * Connects a website in a web view with the host's feature data. When the page has loaded, the
 * details go in as a DOM event, and the messages that come back are matched by type and lead to
 * the host's callbacks. Without feature data nothing is handed over and no callback runs.
 */
import { useNavigation } from '@react-navigation/native';
import type { WebFrameHandle } from '@wren/device';
import { useRef } from 'react';
import { RootView } from '../../chrome';
import { type UrgentCareSchedulingData, useApp, useFeatureData } from '../../contract';
import { forgetVisitLists } from '../visits/forgetVisitLists';
import { WebPage } from '../webView/WebPage';
import { readPageMessage } from './readPageMessage';

/**
 * The urgent-care scheduler's website. It receives the patient, the location and the slot, and posts a
 * message once the visit is booked.
 */
export const AuthenticatedOrioleSchedulerWebViewScreen = () => {
  const { AUTHENTICATED_ORIOLE_SCHEDULER } = useApp().environmentVariables;
  const { isFocused } = useNavigation();
  const data = useFeatureData<UrgentCareSchedulingData>();
  const frame = useRef<WebFrameHandle>(null);

  const handOver = () => {
    if (!data) return;
    const { auth, location, patient, appointment } = data;
    const detail = JSON.stringify({ auth, location, patient, appointment });
    // The event is dispatched once per load, so a listener that the page adds later misses it.
    frame.current?.run(
      `document.dispatchEvent(new CustomEvent('AuthOriole.DataInjected', { detail: ${detail} }));`,
    );
  };

  const handleMessage = async (text: string) => {
    // Text that isn't JSON gives an undefined type, which matches none of the cases below.
    const type = readPageMessage<{ type: string }>(text)?.type;
    // A second press may come while the screen is already closing.
    if (type === 'AuthOriole.Close' && isFocused()) data?.onSchedulerClosed?.();
    if (type === 'AuthOriole.LocationDirections') data?.onLocationDirections?.();
    if (type === 'AuthOriole.AppointmentBooked') {
      // Awaited first, so the host hears of the booking only after the visit lists are forgotten.
      // If this rejects, the host's callback doesn't run.
      await forgetVisitLists();
      data?.onAppointmentBooked?.();
    }
  };

  return (
    <RootView edges={['top', 'left', 'right']}>
      <WebPage
        ref={frame}
        title="Urgent care scheduler"
        url={AUTHENTICATED_ORIOLE_SCHEDULER}
        onLoad={handOver}
        onMessage={handleMessage}
      />
    </RootView>
  );
};
