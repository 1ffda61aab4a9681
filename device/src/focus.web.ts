import type { HostInstance } from 'react-native';

/** In a browser the screen reader follows keyboard focus, which plain text takes only with a tabindex. */
export const moveFocus = (element: HostInstance) => {
  const node = element as unknown as HTMLElement;
  if (node.tabIndex < 0) {
    node.tabIndex = -1;
    node.style.outline = 'none';
  }
  node.focus({ preventScroll: true });
};

/** A field on a screen that was just covered holds the focus until the browser's next frame. */
export const isTyping = () => Boolean(document.activeElement?.matches(':is(input, textarea):not([inert] *)'));

export const hasFocus = (element: HostInstance | null) =>
  document.activeElement === (element as unknown as HTMLElement);
