import type { PointerEvent, ViewProps } from 'react-native';

const DRAG_DISTANCE = 30;

let pressedAt = 0;

/**
 * A mouse can't drag-scroll, so a drag to the right goes back a page, and a click or a drag to the left goes
 * forward.
 */
export const mousePaging = (turn: (pages: 1 | -1) => void): ViewProps => ({
  onPointerDown: (event: PointerEvent) => {
    pressedAt = event.nativeEvent.clientX;
    // Otherwise the browser would select text or drag the image.
    if (event.nativeEvent.pointerType === 'mouse') event.preventDefault();
  },
  onPointerUp: ({ nativeEvent }: PointerEvent) => {
    if (nativeEvent.pointerType === 'mouse') turn(nativeEvent.clientX - pressedAt > DRAG_DISTANCE ? -1 : 1);
  },
});
