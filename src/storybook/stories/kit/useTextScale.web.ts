import { useEffect } from 'react';

/** Sets the browser's text size for as long as a story shows. */
export const useTextScale = (scale: number) => {
  useEffect(() => {
    const { style } = document.documentElement;
    style.fontSize = `${scale * 100}%`;
    return () => {
      style.fontSize = '';
    };
  }, [scale]);
};
