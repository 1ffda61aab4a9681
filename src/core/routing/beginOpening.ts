import { userState } from '@wren/device';
import { container } from './jump';

const presses = userState(() => ({ latest: 0 }));

/**
 * For a press that has to load something before it opens a screen. The returned function tells whether the patient
 * still waits for it: they are where they pressed, and haven't pressed anything else of the kind.
 */
export const beginOpening = () => {
  const own = presses();
  own.latest += 1;
  const press = own.latest;
  const origin = container.getCurrentRoute()?.key;
  return () => own === presses() && press === own.latest && container.getCurrentRoute()?.key === origin;
};
