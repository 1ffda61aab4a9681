import type { StackHeaderProps, StackNavigationOptions } from '@react-navigation/stack';
import { useTranslation } from 'react-i18next';
import { IconButton } from '../components/base';
import { AddressHeader } from '../components/partial/AddressHeader';
import { BackButtonHeader } from '../components/partial/BackButtonHeader';
import { PdfViewerHeader } from '../components/partial/PdfViewerHeader';
import { TelehealthPrevisitHeader } from '../components/partial/TelehealthPrevisitHeader';
import { isIos } from '../core/platform';
import type { Routes } from '../core/routing';
import { RouteFocus } from './options';

type Header = NonNullable<StackNavigationOptions['header']>;

/** A header that stands above its screen on every platform. Like the screen, it takes no focus once covered. */
export const aboveScreen = (header: Header): StackNavigationOptions => ({
  headerTransparent: false,
  header: props => <RouteFocus>{header(props)}</RouteFocus>,
});

/** On iPhones these headers lie over their screen, which leaves room for them. */
export const overScreen = (header: Header): StackNavigationOptions => ({
  ...aboveScreen(header),
  headerTransparent: isIos,
});

export const backHeader = overScreen(props => <BackButtonHeader {...props} />);

/** For what is presented as a card of its own, which keeps clear of the status bar already. */
export const closeHeader = aboveScreen(props => (
  <BackButtonHeader {...props} icon="x" edges={['right', 'left']} />
));

/** Names the place around which care is searched. */
export const addressHeader = overScreen(props => <AddressHeader {...props} />);

export const previsitHeader = overScreen(props => (
  <TelehealthPrevisitHeader {...props} analyticsSource={props.route.name as keyof Routes} />
));

/** The document's name, and what shares it. */
export const documentHeader = aboveScreen(props => <PdfViewerHeader {...props} />);

const FormHeader = (props: StackHeaderProps) => {
  const { t } = useTranslation();
  const close = (
    <IconButton
      icon="x"
      size="small"
      variant="secondary"
      aria-label={t('accessibility.close')}
      onPress={() => props.navigation.popToTop()}
    />
  );
  return <BackButtonHeader {...props} accessoryView={close} />;
};

/** Back leads to the last screen, and the cross leaves the whole form for the tabs, unless the form holds it back. */
export const formHeader = overScreen(props => <FormHeader {...props} />);
