import { takeInput, useKeptInput } from '@wren/mobile-ui';
import { useState } from 'react';

/**
 * What the patient types on a page that sends it. If sending fails after they have left the page, they find their text
 * there when they return, or the next time if they have begun another one by then.
 */
export const useDraft = <Draft extends object>(page: string, empty: Draft) => {
  const [written, setWritten] = useState<Draft>();
  const kept = useKeptInput<Draft>(page, !written);
  const draft = written ?? kept ?? empty;
  return {
    ...draft,
    edit: (changes: Partial<Draft>) => setWritten(current => ({ ...(current ?? draft), ...changes })),
    input: { step: page, values: draft, isOneOfMany: true },
    clear: () => setWritten(empty),
    discard: () => {
      takeInput(page);
      setWritten(empty);
    },
  };
};
