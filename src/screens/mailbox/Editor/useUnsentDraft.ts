import { useKeptInput } from '@wren/mobile-ui';
import { useEffect, useEffectEvent } from 'react';
import { splitContent } from '#/components/partial/SecureMessagingMessageContent';
import { type Content, useAmwellMessaging } from '#/core/telehealth/amwellMessaging';

/**
 * Puts back what the patient wrote to this recipient, if it failed to send after they had left. Returns the draft as the
 * `input` of `useWrite`.
 */
export const useUnsentDraft = () => {
  const { recipientHash, replyToMessageHash, subject, body, includeHealthSummary, attachment, setContent } =
    useAmwellMessaging();
  const step = `secure message ${replyToMessageHash ?? recipientHash}`;

  // A reply's body holds the quoted message from the start.
  const isUnwritten = !splitContent(body ?? '').typed;
  const kept = useKeptInput<Content>(step, isUnwritten);
  const restoreUnlessWritten = useEffectEvent((unsent?: Content) => {
    if (unsent && isUnwritten) setContent(unsent);
  });
  useEffect(() => restoreUnlessWritten(kept), [kept]);

  return { step, values: { subject, body, includeHealthSummary, attachment }, isOneOfMany: true };
};
