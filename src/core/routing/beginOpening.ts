import { onAccountLeft } from '#/core/accountCleanup';
import { container } from './jump';

let latestPress = 0;
onAccountLeft(() => {
  latestPress += 1;
});

/**
 * For a press that has to load something before it opens a screen. The returned function tells whether the patient
 * still waits for it: they are where they pressed, and haven't pressed anything else of the kind.
 */
export const beginOpening = () => {
  latestPress += 1;
  const press = latestPress;
  const origin = container.getCurrentRoute()?.key;
  return () => press === latestPress && container.getCurrentRoute()?.key === origin;
};
