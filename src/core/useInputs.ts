import { useRef } from 'react';
import type { TextInput } from 'react-native';

/** Props for each text input of a form: the return key focuses the next one, and submits from the last. */
export const useInputs = (count: number, submit: () => void) => {
  const inputs = useRef<(TextInput | null)[]>([]);

  return Array.from({ length: count }, (_, at) => {
    const isLast = at === count - 1;
    return {
      ref: (input: TextInput | null) => {
        inputs.current[at] = input;
      },
      returnKeyType: isLast ? ('done' as const) : ('next' as const),
      submitBehavior: isLast ? ('blurAndSubmit' as const) : ('submit' as const),
      onSubmitEditing: () => (isLast ? submit() : inputs.current[at + 1]?.focus()),
    };
  });
};
