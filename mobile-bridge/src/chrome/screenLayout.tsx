import { useIsFocused, useRoute } from '@react-navigation/native';
import { Header, type StackHeaderProps } from '@react-navigation/stack';
import { ScreenFocus, WriteScope } from '@wren/mobile-ui';
import { StyleSheet, type ViewProps } from 'react-native';

const RouteFocus = (props: ViewProps) => (
  <ScreenFocus routeKey={useRoute().key} isInFront={useIsFocused()} {...props} />
);

export const screenLayout = ({ children }: ViewProps) => (
  <RouteFocus style={styles.screen}>
    <WriteScope>{children}</WriteScope>
  </RouteFocus>
);

/** The stack's default header, with buttons that aren't focusable while another screen covers it. */
export const stackHeader = (props: StackHeaderProps) => (
  <RouteFocus>
    <Header {...props} />
  </RouteFocus>
);

const styles = StyleSheet.create({ screen: { flex: 1 } });
