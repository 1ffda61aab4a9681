import { StyleSheet } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { BehindDialogs, DialogRoot } from '../components/dialog';
import { ToastProvider } from '../components/toast';
import { DialogProvider } from '../core/dialogs';
import { TranslationProvider } from '../translation/TranslationProvider';
import { Gallery } from './runtime/Gallery';
import './stories';

/** The gallery at an address of its own: `?kind=Base&story=Button` opens one story. */
export default ({ parameters }: { parameters: URLSearchParams }) => (
  <GestureHandlerRootView style={styles.page}>
    <TranslationProvider>
      <DialogProvider>
        <ToastProvider>
          <BehindDialogs>
            <Gallery
              kind={parameters.get('kind') ?? undefined}
              name={parameters.get('story') ?? undefined}
              bare={parameters.has('bare')}
            />
          </BehindDialogs>
          <DialogRoot />
        </ToastProvider>
      </DialogProvider>
    </TranslationProvider>
  </GestureHandlerRootView>
);

const styles = StyleSheet.create({ page: { flex: 1 } });
