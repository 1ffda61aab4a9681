import { createContext, type ReactNode, use, useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import WuiSpinner from '../WuiSpinner';
import WuiText from '../WuiText';

const noScope = { lock: () => () => {}, setIsFinishing: (_: boolean) => {} };

export const WriteScopeContext = createContext(noScope);

const LockedContext = createContext(false);

/** Whether a change that the screen has sent is under way. Fields take no input meanwhile. */
export const useIsLocked = () => use(LockedContext);

/** Wraps a screen that uses `useWrite`: locks its fields, and shows that it is about to close. */
export const WriteScope = ({ children }: { children: ReactNode }) => {
  const [changes, setChanges] = useState(0);
  const [isFinishing, setIsFinishing] = useState(false);
  const scope = useMemo(() => {
    const lock = () => {
      setChanges(count => count + 1);
      return () => setChanges(count => count - 1);
    };
    return { lock, setIsFinishing };
  }, []);

  return (
    <WriteScopeContext value={scope}>
      <LockedContext value={changes > 0}>{children}</LockedContext>
      {isFinishing && (
        <View role="status" style={styles.cover}>
          <WuiSpinner />
          <WuiText text="Finishing…" textVariant="font-body-1" />
        </View>
      )}
    </WriteScopeContext>
  );
};

const styles = StyleSheet.create({
  cover: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 16,
    backgroundColor: 'rgba(255, 255, 255, 0.85)',
  },
});
