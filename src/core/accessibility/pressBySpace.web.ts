const PRESSED_BY_SPACE = ['checkbox', 'menuitem', 'radio', 'spinbutton', 'switch', 'tab'];

/** react-native-web handles the space key only on buttons; users expect it on every control. */
export const pressBySpace = () =>
  document.addEventListener('keydown', event => {
    const { target } = event;
    // A control that handled the key itself has already prevented the default.
    if (event.key !== ' ' || event.defaultPrevented) return;
    if (!(target instanceof HTMLElement) || target instanceof HTMLInputElement) return;
    if (!PRESSED_BY_SPACE.includes(target.getAttribute('role') ?? '')) return;
    event.preventDefault();
    target.click();
  });
