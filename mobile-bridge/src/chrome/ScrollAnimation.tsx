import {
  type ComponentType,
  createContext,
  type ReactNode,
  useContext,
  useEffect,
  useMemo,
  useState,
} from 'react';
import { Animated } from 'react-native';

interface ScrollAnimation {
  /** How far the screen's content has been scrolled. */
  scrollOffsetY: Animated.Value;
  /** The offset at which the large title is under the header; 0 until measured. */
  scrollDistance: number;
  setScrollDistance: (distance: number) => void;
}

const ScrollAnimationContext = createContext<ScrollAnimation | undefined>(undefined);

const ScrollAnimationProvider = ({ children }: { children: ReactNode }) => {
  const [scrollOffsetY] = useState(() => new Animated.Value(0));
  const [scrollDistance, setScrollDistance] = useState(0);
  const value = useMemo(
    () => ({ scrollOffsetY, scrollDistance, setScrollDistance }),
    [scrollOffsetY, scrollDistance],
  );
  return <ScrollAnimationContext value={value}>{children}</ScrollAnimationContext>;
};

/** Wraps a screen whose header shows the title once the large one has scrolled away. */
export const withScrollAnimation =
  <Props extends object>(Screen: ComponentType<Props>) =>
  (props: Props) => (
    <ScrollAnimationProvider>
      <Screen {...props} />
    </ScrollAnimationProvider>
  );

export const useScrollAnimation = () => {
  const animation = useContext(ScrollAnimationContext);
  if (!animation) throw new Error('useScrollAnimation must be used within a ScrollAnimationProvider');
  return animation;
};

/** For the `onScroll` of the screen's list, with a `scrollEventThrottle` of 5. */
export const useScrollAnimationHandler = () => {
  const { scrollOffsetY } = useScrollAnimation();
  // A reload replaces the list with a new one, which starts at the top.
  useEffect(() => () => scrollOffsetY.setValue(0), [scrollOffsetY]);
  return useMemo(
    () =>
      Animated.event([{ nativeEvent: { contentOffset: { y: scrollOffsetY } } }], { useNativeDriver: false }),
    [scrollOffsetY],
  );
};
