import type { StackNavigationOptions } from '@react-navigation/stack';
import { BackButtonHeader } from '../components/partial/BackButtonHeader';
import { PdfViewerHeader } from '../components/partial/PdfViewerHeader';
import { isIos } from '../core/platform';

/** On iPhones the header lies over its screen, which leaves room for it. */
export const backHeader: StackNavigationOptions = {
  headerTransparent: isIos,
  header: props => <BackButtonHeader {...props} />,
};

/** For what is presented as a card of its own, which keeps clear of the status bar already. */
export const closeHeader: StackNavigationOptions = {
  header: props => <BackButtonHeader {...props} icon="x" edges={['right', 'left']} />,
};

/** The document's name, and what shares it. */
export const documentHeader: StackNavigationOptions = {
  headerTransparent: false,
  header: props => <PdfViewerHeader {...props} />,
};
