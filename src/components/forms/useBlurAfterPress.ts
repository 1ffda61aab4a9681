import { afterPress } from '@wren/device';
import { useLayoutEffect, useRef } from 'react';

/**
 * A field's `onBlur`, which may show an error below it and so waits for the end of a press. By then the field can have
 * another name, or be gone.
 */
export const useBlurAfterPress = (onBlur: () => void) => {
  const latest = useRef(onBlur);
  useLayoutEffect(() => {
    latest.current = onBlur;
    return () => {
      latest.current = () => {};
    };
  }, [onBlur]);
  return () => afterPress(() => latest.current());
};
