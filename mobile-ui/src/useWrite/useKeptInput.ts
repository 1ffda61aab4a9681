import { useEffect, useEffectEvent, useState } from 'react';
import { useIsLocked } from './WriteScope';
import { onInputKept, takeInput } from './writes';

/**
 * What was typed into a step whose change failed after the patient had left it, for the step's initial values. A patient
 * who returned before the failure gets it then, unless they have typed something new (`isUntouched`).
 */
export const useKeptInput = <Values>(step: string, isUntouched = true) => {
  const [kept, setKept] = useState(() => (isUntouched ? takeInput<Values>(step) : undefined));
  // While the step sends a change itself, its fields hold what was typed.
  const isLocked = useIsLocked();

  const takeLate = useEffectEvent((keptStep: string) => {
    if (keptStep === step && isUntouched && !kept && !isLocked) setKept(takeInput<Values>(step));
  });
  useEffect(() => onInputKept(keptStep => takeLate(keptStep)), []);
  return kept;
};
