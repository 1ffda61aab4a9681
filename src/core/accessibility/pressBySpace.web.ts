const PRESSED_BY_SPACE = ['checkbox', 'menuitem', 'radio', 'spinbutton', 'switch', 'tab'];

/** In a browser the platform hears the space key on buttons only; people press every control with it. */
export const pressBySpace = () =>
  document.addEventListener('keydown', event => {
    const { target } = event;
    if (event.key !== ' ' || !(target instanceof HTMLElement) || target instanceof HTMLInputElement) return;
    if (!PRESSED_BY_SPACE.includes(target.getAttribute('role') ?? '')) return;
    event.preventDefault();
    target.click();
  });
