import { CoveredContext, hasFocus, isTyping, moveFocus } from '@wren/device';
import {
  Children,
  createContext,
  type ReactNode,
  type Ref,
  use,
  useEffect,
  useImperativeHandle,
  useLayoutEffect,
  useRef,
} from 'react';
import { type HostInstance, StyleSheet, Text, type TextProps, View, type ViewProps } from 'react-native';
import { hidden } from '../hidden';
import { PHONE } from '../phonePattern';
import { unbrokenPhones } from '../unbrokenPhones';

/** The route key of the surrounding screen while it is focused. */
const FrontScreenContext = createContext<string | undefined>(undefined);

/** Shared by a screen and its header, so that only the first of their headings takes the focus. */
let focusedScreen: string | undefined;

interface ScreenFocusProps extends ViewProps {
  routeKey: string;
  isInFront: boolean;
}

/**
 * Wraps a screen or its header. While covered it isn't focusable; on focus, its first heading gets the
 * accessibility focus. Its sheets hide too, or they would stand on a screen that a link or a notification opens.
 */
export const ScreenFocus = ({ routeKey, isInFront, ...viewProps }: ScreenFocusProps) => {
  const isCovered = use(CoveredContext) || !isInFront;
  useEffect(() => {
    if (!isInFront && focusedScreen === routeKey) focusedScreen = undefined;
  }, [isInFront, routeKey]);

  return (
    <FrontScreenContext value={isInFront ? routeKey : undefined}>
      <CoveredContext value={isCovered}>
        <View
          {...(!isInFront && hidden(true))}
          {...viewProps}
          style={[isInFront && styles.frame, viewProps.style]}
        />
      </CoveredContext>
    </FrontScreenContext>
  );
};

/** For the ref of a heading, or of a control that names its screen: the screen's first takes the focus. */
export const useScreenTitle = <Element extends HostInstance>() => {
  const screen = use(FrontScreenContext);
  const title = useRef<Element>(null);

  useEffect(() => {
    if (!screen || screen === focusedScreen || !title.current) return;
    focusedScreen = screen;
    // A field that the screen focuses itself, or that the patient already types in, keeps the focus.
    if (!isTyping()) moveFocus(title.current);
  }, [screen]);

  // The title of a loading state leaves the focus to the title that replaces it.
  useLayoutEffect(
    () => () => {
      if (screen && screen === focusedScreen && hasFocus(title.current)) focusedScreen = undefined;
    },
    [screen],
  );

  return title;
};

type TextWithRef = TextProps & { ref?: Ref<Text> };

const Heading = ({ ref, ...props }: TextWithRef) => {
  const heading = useScreenTitle<Text>();
  useImperativeHandle(ref, () => heading.current as Text);
  return <Text {...props} ref={heading} />;
};

const hasPhone = (child: ReactNode) => typeof child === 'string' && PHONE.test(child);

const withUnbrokenPhones = (children: ReactNode) =>
  [children].flat().some(hasPhone)
    ? Children.map(children, child => (hasPhone(child) ? unbrokenPhones(child as string) : child))
    : children;

/** React Native's `Text`. Its headings take part in `ScreenFocus`, and its phone numbers stay on one line. */
export const HeadingAwareText = ({ children, ...props }: TextWithRef) => {
  const content = withUnbrokenPhones(children);
  return props.role === 'heading' ? (
    <Heading {...props}>{content}</Heading>
  ) : (
    <Text {...props}>{content}</Text>
  );
};

const styles = StyleSheet.create({ frame: { pointerEvents: 'box-none' } });
