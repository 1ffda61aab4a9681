import { onAccountLeft } from '#/core/accountCleanup';

/*
 * The vendor may raise several events for the end of one visit, some of them long after the patient has gone on. Only
 * the first may show or open something.
 */
let isOver = false;

export const beginVisit = () => {
  isOver = false;
};

/** Returns false if the visit was over already. */
export const endVisit = () => {
  const wasOpen = !isOver;
  isOver = true;
  return wasOpen;
};

onAccountLeft(() => void endVisit());
