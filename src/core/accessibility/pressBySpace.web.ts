const PRESSED_BY_SPACE = ['checkbox', 'menuitem', 'radio', 'spinbutton', 'switch', 'tab'];

/** In a browser the platform hears the space key on buttons only; people press every control with it. */
export const pressBySpace = () =>
  document.addEventListener('keydown', event => {
    const { target } = event;
    // A control that heard the key itself has stopped what else it would do.
    if (event.key !== ' ' || event.defaultPrevented) return;
    if (!(target instanceof HTMLElement) || target instanceof HTMLInputElement) return;
    if (!PRESSED_BY_SPACE.includes(target.getAttribute('role') ?? '')) return;
    event.preventDefault();
    target.click();
  });
