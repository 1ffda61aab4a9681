import { useKeptInput } from '@wren/mobile-ui';
import { useEffect, useEffectEvent } from 'react';
import { splitContent } from '#/components/partial/SecureMessagingMessageContent';
import { type Draft, useAmwellMessaging } from '#/core/telehealth/amwellMessaging';

/**
 * Puts back what the patient wrote to this recipient, if it failed to send after they had left. Returns the draft as the
 * `input` of `useWrite`.
 */
export const useUnsentDraft = () => {
  const { recipientHash, replyToMessageHash, subject, body, includeHealthSummary, attachment, restore } =
    useAmwellMessaging();
  const step = `secure message ${replyToMessageHash ?? recipientHash}`;

  const kept = useKeptInput<Partial<Draft>>(step);
  const restoreUnlessWritten = useEffectEvent((unsent?: Partial<Draft>) => {
    // A reply's body holds the quoted message from the start.
    if (unsent && !splitContent(body ?? '').typed) restore(unsent);
  });
  useEffect(() => restoreUnlessWritten(kept), [kept]);

  return { step, values: { subject, body, includeHealthSummary, attachment } };
};
