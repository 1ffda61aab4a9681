import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';

/**
 * Records a page's view event when its data becomes ready, at most once per focus. Unlike `useOncePerFocus`, a return
 * to a page that is already loaded records nothing.
 */
export const useViewEvent = (isReady: boolean, record: () => void) => {
  const navigation = useNavigation();
  const isRecorded = useRef(false);
  const recordOnce = useEffectEvent(() => {
    if (isRecorded.current || !navigation.isFocused()) return;
    isRecorded.current = true;
    record();
  });

  useEffect(() => {
    if (isReady) recordOnce();
  }, [isReady]);

  useEffect(
    () =>
      navigation.addListener('blur', () => {
        isRecorded.current = false;
      }),
    [navigation],
  );
};
