import { useEffect } from 'react';
import type { UseTextScale } from './useTextScale.types';

/** Sets the browser's text size for as long as a story shows. */
export const useTextScale: UseTextScale = scale => {
  useEffect(() => {
    const { style } = document.documentElement;
    style.fontSize = `${scale * 100}%`;
    return () => {
      style.fontSize = '';
    };
  }, [scale]);
};
