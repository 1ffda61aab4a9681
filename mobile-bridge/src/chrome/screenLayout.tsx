import { useIsFocused, useRoute } from '@react-navigation/native';
import { Header, type StackHeaderProps } from '@react-navigation/stack';
import { CoveredContext } from '@wren/device';
import { ScreenFocus, WriteScope } from '@wren/mobile-ui';
import { type PropsWithChildren, use } from 'react';
import { StyleSheet, type ViewProps } from 'react-native';

const RouteFocus = (props: ViewProps) => (
  <ScreenFocus routeKey={useRoute().key} isInFront={useIsFocused()} {...props} />
);

/** A link or a notification can open another screen while this one's sheet is open. The sheet must not cover that. */
const SheetScope = ({ children }: PropsWithChildren) => {
  const isCovered = use(CoveredContext);
  return <CoveredContext value={!useIsFocused() || isCovered}>{children}</CoveredContext>;
};

export const screenLayout = ({ children }: ViewProps) => (
  <RouteFocus style={styles.screen}>
    <SheetScope>
      <WriteScope>{children}</WriteScope>
    </SheetScope>
  </RouteFocus>
);

/** The stack's default header, with buttons that aren't focusable while another screen covers it. */
export const stackHeader = (props: StackHeaderProps) => (
  <RouteFocus>
    <Header {...props} />
  </RouteFocus>
);

const styles = StyleSheet.create({ screen: { flex: 1 } });
