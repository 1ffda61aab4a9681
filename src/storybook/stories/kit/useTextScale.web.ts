import { useEffect } from 'react';

/** Sets the browser's text size while a story is mounted. */
export const useTextScale = (scale: number) => {
  useEffect(() => {
    const { style } = document.documentElement;
    style.fontSize = `${scale * 100}%`;
    return () => {
      style.fontSize = '';
    };
  }, [scale]);
};
