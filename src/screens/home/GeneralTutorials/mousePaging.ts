import type { ViewProps } from 'react-native';

/** Only a browser has a mouse. */
export const mousePaging = (_turn: (pages: 1 | -1) => void): ViewProps => ({});
