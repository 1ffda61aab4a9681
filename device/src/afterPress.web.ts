/**
 * Waits for the end of the press that is going on, if there is one. In a browser a field loses the focus as soon as
 * something else is pressed; what moves then moves away from under the finger, and the press is lost.
 */
export const afterPress = (action: () => void) => {
  if (document.querySelector(':active'))
    window.addEventListener('mouseup', () => setTimeout(action), { once: true });
  else action();
};
