import { takeInput, useKeptInput } from '@wren/mobile-ui';
import { useState } from 'react';

/**
 * What the patient types on a page that sends it. If sending fails after they have left the page, they find their text
 * there when they return.
 */
export const useDraft = <Draft extends object>(page: string, empty: Draft) => {
  const kept = useKeptInput<Draft>(page);
  const [written, setWritten] = useState<Draft>();
  const draft = written ?? kept ?? empty;
  return {
    ...draft,
    edit: (changes: Partial<Draft>) => setWritten(current => ({ ...(current ?? draft), ...changes })),
    input: { step: page, values: draft },
    discard: () => {
      takeInput(page);
      setWritten(empty);
    },
  };
};
