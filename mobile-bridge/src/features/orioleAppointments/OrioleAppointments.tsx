import { ThemeProvider } from '@wren/mobile-ui';
import { AppProvider, type IAppContext } from '../../contract';
import { OrioleAppointmentsSection } from './OrioleAppointmentsSection';

/** The next open times of an urgent-care centre, for a page of the host. */
export const OrioleAppointments = ({ bridgeParams }: { bridgeParams: IAppContext }) => (
  <ThemeProvider theme={bridgeParams.appContext}>
    <AppProvider value={bridgeParams}>
      <OrioleAppointmentsSection />
    </AppProvider>
  </ThemeProvider>
);
