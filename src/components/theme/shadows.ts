import { hexToRgba } from './hexToRgba';

export const shadows = {
  small: {
    shadowColor: '#000000',
    shadowOffset: { height: 3, width: 0 },
    shadowRadius: 10,
    shadowOpacity: 0.1,
    elevation: 5,
  },
  base: {
    shadowColor: hexToRgba('#000000', 0.6),
    shadowOffset: { height: 3, width: 0 },
    shadowRadius: 4,
    shadowOpacity: 0.1,
    elevation: 5,
  },
  /** An upward shadow, for bars at the bottom of a screen. */
  large: {
    shadowColor: '#000000',
    shadowOffset: { height: -4, width: 0 },
    shadowRadius: 15,
    shadowOpacity: 0.1,
    elevation: 50,
  },
};
