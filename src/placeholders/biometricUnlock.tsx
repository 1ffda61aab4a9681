import { createContext, type PropsWithChildren, useContext, useMemo, useState } from 'react';
import type { GlyphName } from '../components/base/Icon';

const BiometricUnlockContext = createContext({
  backButtonIcon: 'arrow-left' as GlyphName,
  setBackButtonIcon: (_icon: GlyphName) => {},
});

export const useBiometricUnlock = () => useContext(BiometricUnlockContext);

export const BiometricUnlockProvider = ({ children }: PropsWithChildren) => {
  const [backButtonIcon, setBackButtonIcon] = useState<GlyphName>('arrow-left');
  const value = useMemo(() => ({ backButtonIcon, setBackButtonIcon }), [backButtonIcon]);
  return <BiometricUnlockContext value={value}>{children}</BiometricUnlockContext>;
};
