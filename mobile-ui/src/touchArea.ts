/** The least height and width, in points, that a finger hits with ease. */
const TOUCH_TARGET = 44;

/** Widens upwards and downwards what can be pressed of a low control; the room that it takes up stays as drawn. */
export const touchArea = (height: number) => {
  const beyond = Math.max(0, (TOUCH_TARGET - height) / 2);
  return { paddingVertical: beyond, marginVertical: -beyond };
};

/** The same on all sides of a small square control. */
export const touchSquare = (size: number) => ({
  width: TOUCH_TARGET,
  height: TOUCH_TARGET,
  margin: (size - TOUCH_TARGET) / 2,
  alignItems: 'center' as const,
  justifyContent: 'center' as const,
});
