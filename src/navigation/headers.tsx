import type { StackHeaderProps, StackNavigationOptions } from '@react-navigation/stack';
import { useTranslation } from 'react-i18next';
import { IconButton } from '#/components/base';
import { AddressHeader } from '#/components/partial/AddressHeader';
import { BackButtonHeader } from '#/components/partial/BackButtonHeader';
import { PdfViewerHeader } from '#/components/partial/PdfViewerHeader';
import { TelehealthPrevisitHeader } from '#/components/partial/TelehealthPrevisitHeader';
import { isIos } from '#/core/platform';
import type { Routes } from '#/core/routing';
import { RouteFocus } from './options';

type Header = NonNullable<StackNavigationOptions['header']>;

/**
 * A header laid out above its screen on every platform. Like the screen, it isn't focusable while covered.
 */
export const aboveScreen = (header: Header): StackNavigationOptions => ({
  headerTransparent: false,
  header: props => <RouteFocus>{header(props)}</RouteFocus>,
});

/** On iOS these headers overlay their screen, which adds padding for them. */
export const overScreen = (header: Header): StackNavigationOptions => ({
  ...aboveScreen(header),
  headerTransparent: isIos,
});

export const backHeader = overScreen(props => <BackButtonHeader {...props} />);

/** For screens presented as a modal card, which is already clear of the status bar. */
export const closeHeader = aboveScreen(props => (
  <BackButtonHeader {...props} icon="x" edges={['right', 'left']} />
));

/** Shows the care-search address. */
export const addressHeader = overScreen(props => <AddressHeader {...props} />);

export const previsitHeader = overScreen(props => (
  <TelehealthPrevisitHeader {...props} analyticsSource={props.route.name as keyof Routes} />
));

/** The document's title and a share button. */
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

/** Back goes to the previous screen; close exits the whole form to the tabs, unless the form blocks it. */
export const formHeader = overScreen(props => <FormHeader {...props} />);
