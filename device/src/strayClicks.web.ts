let first: Element | undefined;

/**
 * Ignores the second half of a double click if the first half has opened or closed a screen: it would press whatever
 * lies there now.
 */
export const ignoreStrayClicks = () =>
  window.addEventListener(
    'click',
    event => {
      const target = event.target as Element;
      if (event.detail < 2) first = target.closest('[tabindex], button, a') ?? target;
      else if (first && (!first.isConnected || first.closest('[inert]'))) {
        event.preventDefault();
        event.stopPropagation();
      }
    },
    true,
  );
