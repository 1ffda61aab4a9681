/** What the latest click pressed that wasn't the second half of a double click. */
let pressed: Element | undefined;

/**
 * Ignores the second half of a double click if the first half has opened or closed a screen: it would press whatever
 * lies there now.
 */
export const ignoreStrayClicks = () =>
  window.addEventListener(
    'click',
    event => {
      const target = event.target as Element;
      const isSecondHalf = event.detail > 1;
      if (!isSecondHalf) pressed = target.closest('[tabindex], button, a') ?? target;
      else if (pressed && (!pressed.isConnected || pressed.closest('[inert]'))) {
        event.preventDefault();
        event.stopPropagation();
      }
    },
    true,
  );
