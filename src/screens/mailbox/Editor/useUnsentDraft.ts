import { useKeptInput } from '@wren/mobile-ui';
import { useEffect, useEffectEvent } from 'react';
import { type Content, useAmwellMessaging } from '#/core/telehealth/amwellMessaging';
import { inputOf, isWritten } from '#/screens/mailbox/unsentDraft';

/** Puts back what the patient wrote to this recipient and couldn't send. Returns the draft as the `input` of `useWrite`. */
export const useUnsentDraft = () => {
  const { setContent, ...draft } = useAmwellMessaging();
  const input = inputOf(draft);
  const kept = useKeptInput<Content>(input.step, !isWritten(draft));
  const restoreUnlessWritten = useEffectEvent((unsent?: Content) => {
    if (unsent && !isWritten(draft)) setContent(unsent);
  });
  useEffect(() => restoreUnlessWritten(kept), [kept]);
  return input;
};
