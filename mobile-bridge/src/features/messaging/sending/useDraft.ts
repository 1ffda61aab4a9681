import { takeInput } from '@wren/mobile-ui';
import { useState } from 'react';

/**
 * What the patient types on a page that sends it. If sending fails after they have left the page, they find their text
 * there when they return.
 */
export const useDraft = <Draft extends object>(page: string, empty: Draft) => {
  const [draft, setDraft] = useState(() => takeInput<Draft>(page) ?? empty);
  return {
    ...draft,
    edit: (changes: Partial<Draft>) => setDraft(current => ({ ...current, ...changes })),
    input: { step: page, values: draft },
    discard: () => {
      takeInput(page);
      setDraft(empty);
    },
  };
};
