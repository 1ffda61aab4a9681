import { useNavigation } from '@react-navigation/native';
import { type KeptInput, keepInput } from '@wren/mobile-ui';
import { useEffect, useEffectEvent } from 'react';

/** For a page that closes without `useGoBackConfirm`: what is unsent then is there again when it opens. */
export const useKeepUnsent = (isUnsent: boolean, input: KeptInput) => {
  const navigation = useNavigation();
  const keep = useEffectEvent(() => {
    if (isUnsent) keepInput(input);
  });
  useEffect(() => navigation.addListener('beforeRemove', () => keep()), [navigation]);
};
