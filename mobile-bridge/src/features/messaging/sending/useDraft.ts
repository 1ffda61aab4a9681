import { dropInput, useKeptInput } from '@wren/mobile-ui';
import { useState } from 'react';

/**
 * What the patient types on a page that sends it. If sending fails after they have left the page, they find their text
 * there when they return, or the next time if they have begun another one by then.
 */
export const useDraft = <Draft extends object>(page: string, empty: Draft) => {
  const [written, setWritten] = useState<Draft>();
  const kept = useKeptInput<Draft>(page, !written);
  const draft = written ?? kept ?? empty;
  const input = { step: page, values: draft, isOneOfMany: true };
  return {
    ...draft,
    input,
    edit: (changes: Partial<Draft>) => setWritten(current => ({ ...(current ?? draft), ...changes })),
    clear: () => setWritten(empty),
    discard: () => {
      // It is kept too if it failed while another screen covered the page.
      dropInput(input);
      setWritten(empty);
    },
  };
};
