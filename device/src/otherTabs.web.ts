import { scoped } from './world.web';

/** Tabs share one session, so when another tab signs somebody in or out, this one still shows who was there before. */
export const followOtherTabs = () =>
  addEventListener('storage', ({ key, oldValue, newValue }) => {
    const isRenewal = oldValue && newValue;
    if (key?.startsWith(scoped('secrets/')) && !isRenewal) location.reload();
  });
