/** The minimum touch target, in points. */
const TOUCH_TARGET = 44;

/** Grows the touch target vertically to 44 pt without changing the layout. */
export const touchArea = (height: number) => {
  const beyond = Math.max(0, (TOUCH_TARGET - height) / 2);
  return { paddingVertical: beyond, marginVertical: -beyond };
};

/** The same on all four sides, for a small square control. */
export const touchSquare = (size: number) => ({
  width: TOUCH_TARGET,
  height: TOUCH_TARGET,
  margin: (size - TOUCH_TARGET) / 2,
  alignItems: 'center' as const,
  justifyContent: 'center' as const,
});
