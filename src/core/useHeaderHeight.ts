import { HeaderHeightContext } from '@react-navigation/elements';
import { useContext } from 'react';

/** The navigation header's height, or 0 without a header. */
export const useHeaderHeight = () => useContext(HeaderHeightContext) ?? 0;
