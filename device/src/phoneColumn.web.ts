import { Dimensions, type MeasureInWindowOnSuccessCallback, UIManager } from 'react-native';

const COLUMN_WIDTH = 430;
/** Narrower windows are phones, which the app fills. */
const WIDE_WINDOW = 600;

/** `contain` makes the body the containing block of fixed elements too, so that modals stay in the column. */
const css = `@media (min-width: ${WIDE_WINDOW}px) {
  html { background: #e8eaed; overflow: hidden; }
  body { width: ${COLUMN_WIDTH}px; margin: 0 auto; background: #fff; contain: paint; box-shadow: 0 0 24px #0002; }
}`;

/**
 * `react-native-web` returns this same object to every caller, and doesn't allow `Dimensions.set` in a
 * browser.
 */
const narrowWindow = () => {
  const window = Dimensions.get('window');
  if (window.width >= WIDE_WINDOW) window.width = COLUMN_WIDTH;
};

/**
 * In a wide window, renders the app in a centred phone-width column and reports that as the window's size.
 */
export const showInPhoneColumn = () => {
  document.head.append(Object.assign(document.createElement('style'), { textContent: css }));
  narrowWindow();
  Dimensions.addEventListener('change', narrowWindow);

  const { measureInWindow } = UIManager;
  UIManager.measureInWindow = (node: number, callback: MeasureInWindowOnSuccessCallback) =>
    measureInWindow(node, (x, ...rest) => callback(x - document.body.getBoundingClientRect().left, ...rest));
};
