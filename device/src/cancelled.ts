import { PICKER_CANCELLED } from './pickers.types';

export const cancelled = () =>
  Object.assign(new Error('No document was chosen.'), { code: PICKER_CANCELLED });
