import { useNavigation, useRoute } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { onAccountLeft } from '#/core/accountCleanup';

/**
 * True for a screen that was open above the first of its stack when the patient changed. It must unmount at once:
 * the next patient would see it during its closing animation, and its unsaved text would keep it from closing.
 */
export const useIsLeftBehind = () => {
  const navigation = useNavigation();
  const { key } = useRoute();
  const [isLeftBehind, setIsLeftBehind] = useState(false);

  useEffect(
    () =>
      onAccountLeft(() => {
        const state = navigation.getState();
        if (state?.type === 'stack' && state.routes[0].key !== key) setIsLeftBehind(true);
      }),
    [key, navigation],
  );

  return isLeftBehind;
};
