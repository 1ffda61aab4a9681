/** The least height and width, in points, that a finger hits with ease. */
const TOUCH_TARGET = 44;

/** Widens what can be pressed of a low control; the room that the control takes up stays as drawn. */
export const touchArea = (height: number, width = TOUCH_TARGET) => {
  const vertical = Math.max(0, (TOUCH_TARGET - height) / 2);
  const horizontal = Math.max(0, (TOUCH_TARGET - width) / 2);
  return {
    paddingVertical: vertical,
    marginVertical: -vertical,
    paddingHorizontal: horizontal,
    marginHorizontal: -horizontal,
  };
};
