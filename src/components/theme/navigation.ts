import { colors } from './colors';

/** The colours of the navigation container. */
export const navigation = {
  dark: false,
  colors: {
    background: colors.backgroundPrimary,
    border: colors.backgroundPrimary,
    card: colors.backgroundPrimary,
    notification: colors.statusNegative,
    primary: colors.brandPrimary,
    text: colors.textPrimary,
  },
};
