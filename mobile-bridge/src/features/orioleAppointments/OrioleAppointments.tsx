import { ThemeProvider } from '@wren/mobile-ui';
import { AppProvider, type IAppContext } from '../../contract';
import { OrioleAppointmentsSection } from './OrioleAppointmentsSection';

/** An urgent-care centre's next open slots, for a host to embed. */
export const OrioleAppointments = ({ bridgeParams }: { bridgeParams: IAppContext }) => (
  <ThemeProvider theme={bridgeParams.appContext}>
    <AppProvider value={bridgeParams}>
      <OrioleAppointmentsSection />
    </AppProvider>
  </ThemeProvider>
);
