import type { AlertButton, Alerts, SystemAlert } from './alerts.types';
import { appLock } from './appLock';
import { cancelButtonOf } from './cancelButtonOf';

const COLORS = { default: '#0060c7', cancel: '#0060c7', destructive: '#c4281b' };
const BOX =
  'border:0;padding:0;border-radius:14px;width:min(300px,calc(100vw - 48px));max-height:80vh;overflow:auto;box-shadow:0 0 0 100vmax rgb(0 0 0/35%)';
const TEXTS = 'padding:20px 18px;text-align:center;color:#1c1c1e;font:15px/1.35 system-ui,sans-serif';
const BUTTON =
  'flex:1 1 auto;min-height:46px;padding:8px 12px;border:0;border-top:1px solid #d5d5da;background:none;cursor:pointer;font:17px/1.2 system-ui,sans-serif';

const createElement = (tag: string, style: string, text = '') => {
  const element = document.createElement(tag);
  element.style.cssText = style;
  element.textContent = text;
  return element;
};

/** The first one is showing. */
const queue: SystemAlert[] = [];
let shown: { close: () => void; cancel: () => void } | undefined;

const showNext = () => {
  shown = queue[0] && draw(queue[0]);
};

const ask = (alert: SystemAlert) => {
  queue.push(alert);
  if (!shown) showNext();
};

const draw = ({ title, message, buttons = [] }: SystemAlert) => {
  const dialog = createElement('dialog', BOX) as HTMLDialogElement;
  dialog.setAttribute('role', 'alertdialog');
  dialog.setAttribute('aria-label', title);

  const texts = createElement('div', TEXTS);
  texts.append(createElement('div', 'font-weight:600;font-size:17px', title));
  if (message) {
    const body = createElement('div', 'margin-top:6px;white-space:pre-line', message);
    body.id = 'alert-message';
    dialog.setAttribute('aria-describedby', body.id);
    texts.append(body);
  }

  const close = () => {
    dialog.close();
    dialog.remove();
  };
  const choose = (button?: AlertButton) => {
    close();
    queue.shift();
    button?.onPress?.();
    showNext();
  };

  const row = createElement('div', `display:flex;flex-direction:${buttons.length > 2 ? 'column' : 'row'}`);
  const cancelButton = cancelButtonOf(buttons);
  for (const button of buttons) {
    const { text, style = 'default' } = button;
    const element = createElement('button', `${BUTTON};color:${COLORS[style]}`, text);
    if (style === 'cancel') element.style.fontWeight = '600';
    element.autofocus = button === cancelButton;
    element.onclick = () => choose(button);
    row.append(element);
  }

  // Handles the key itself: the browser closes a dialog on the second Escape, whatever "cancel" listeners do.
  dialog.onkeydown = event => {
    if (event.key !== 'Escape') return;
    event.preventDefault();
    event.stopPropagation();
    if (cancelButton) choose(cancelButton);
  };

  dialog.append(texts, row);
  document.body.append(dialog);
  dialog.showModal();
  return { close, cancel: () => choose(cancelButton) };
};

appLock.onClose(() => {
  shown?.close();
  shown = undefined;
  for (const alert of queue.splice(0)) appLock.whenSeen(() => ask(alert));
});

export const alerts: Alerts = {
  show(title, message, buttons, { isAboveLock = false } = {}) {
    const show = () => ask({ title, message, buttons: buttons?.length ? buttons : [{ text: 'OK' }] });
    if (isAboveLock) show();
    else appLock.whenSeen(show);
  },
  dismiss() {
    while (shown) shown.cancel();
  },
};
