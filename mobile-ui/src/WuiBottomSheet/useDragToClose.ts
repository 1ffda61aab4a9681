/*
 * Moves a sheet through one animated offset, shared by the slide-in, the finger and the glide
 * back. A release either asks the owner to close or returns the sheet to 0.
 */
import { useEffect, useMemo, useRef } from 'react';
import { Animated, PanResponder } from 'react-native';
import { nativeDriver } from '../nativeDriver';

const SLIDE_DURATION = 250;
/** The slide-in distance in points, whatever the sheet's height. */
const SLIDE_FROM = 400;
const CLOSE_VELOCITY = 0.8;

const glide = (position: Animated.Value, toValue: number) =>
  Animated.timing(position, { toValue, duration: SLIDE_DURATION, useNativeDriver: nativeDriver });

/** Slides a sheet in, and closes it when it is dragged down far or fast enough. */
export const useDragToClose = (isOpen: boolean, onClose: () => void) => {
  const position = useRef(new Animated.Value(SLIDE_FROM)).current;
  const close = useRef(onClose);
  // The pan responder is created once, so it reads the latest callback from this ref.
  close.current = onClose;
  const height = useRef(0);

  useEffect(() => {
    if (!isOpen) return;
    // A drag that closed the sheet left the offset where the finger let go.
    position.setValue(SLIDE_FROM);
    glide(position, 0).start();
  }, [isOpen, position]);

  const { panHandlers } = useMemo(() => {
    const settle = () => glide(position, 0).start();
    return PanResponder.create({
      // Only clearly downward moves are claimed: 20 down and 9 sideways is, 20 and 10 isn't.
      onMoveShouldSetPanResponder: (_, { dx, dy }) => dy > 8 && dy > 2 * Math.abs(dx),
      onPanResponderMove: (_, { dy }) => position.setValue(Math.max(0, dy)),
      onPanResponderRelease: (_, { dy, vy }) => {
        // A sheet 300 high closes beyond 100 points, or at any distance after a fast flick.
        if (dy > height.current / 3 || vy > CLOSE_VELOCITY) close.current();
        else settle();
      },
      onPanResponderTerminate: settle,
    });
  }, [position]);

  return {
    ...panHandlers,
    onLayout: ({ nativeEvent }: { nativeEvent: { layout: { height: number } } }) => {
      height.current = nativeEvent.layout.height;
    },
    slide: { transform: [{ translateY: position }] },
  };
};
