import { useNavigation } from '@react-navigation/native';
import { appUser } from '@wren/device';
import { type KeptInput, keepInput } from '@wren/mobile-ui';
import { useEffect, useEffectEvent, useState } from 'react';

/** For a page that closes without `useGoBackConfirm`: what is unsent then is there again when it opens. */
export const useKeepUnsent = (isUnsent: boolean, input: KeptInput) => {
  const navigation = useNavigation();
  const [userLeft] = useState(appUser.left);
  const keep = useEffectEvent(() => {
    // After a sign-out the page may close only once the next patient uses the app.
    const isOwn = userLeft === appUser.left();
    if (isUnsent && isOwn) keepInput(input);
  });
  useEffect(() => navigation.addListener('beforeRemove', () => keep()), [navigation]);
};
