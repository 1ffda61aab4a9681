import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef } from 'react';

/** Records a screen's view event once each time the screen is focused, as soon as its data is ready. */
export const useOncePerFocus = (isReady: boolean, record: () => void) => {
  const isFocused = useIsFocused();
  const isRecorded = useRef(false);

  useEffect(() => {
    if (!isFocused) isRecorded.current = false;
    else if (isReady && !isRecorded.current) {
      isRecorded.current = true;
      record();
    }
  });
};
