import { createContext, type PropsWithChildren, useContext, useMemo, useState } from 'react';

const BiometricUnlockContext = createContext({
  backButtonIcon: 'arrow-left',
  setBackButtonIcon: (_icon: string) => {},
});

export const useBiometricUnlock = () => useContext(BiometricUnlockContext);

export const BiometricUnlockProvider = ({ children }: PropsWithChildren) => {
  const [backButtonIcon, setBackButtonIcon] = useState('arrow-left');
  const value = useMemo(() => ({ backButtonIcon, setBackButtonIcon }), [backButtonIcon]);
  return <BiometricUnlockContext value={value}>{children}</BiometricUnlockContext>;
};
