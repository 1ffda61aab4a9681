import { onAccountLeft } from '#/core/accountCleanup';

/*
 * The vendor may raise several events for the end of one visit, some of them long after the patient has gone on. Only
 * the first may show or open something.
 */
let isOver = false;
let begun = 0;

/** For a search, which may find no provider. */
export const beginSearch = () => {
  isOver = false;
};

export const beginVisit = () => {
  isOver = false;
  begun += 1;
};

export const countBegunVisits = () => begun;

/** Returns false if the visit was over already. */
export const endVisit = () => {
  const wasOpen = !isOver;
  isOver = true;
  return wasOpen;
};

onAccountLeft(() => {
  endVisit();
  // Nothing goes on waiting for the last patient's visit.
  begun += 1;
});
