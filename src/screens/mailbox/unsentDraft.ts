import { splitContent } from '#/components/partial/SecureMessagingMessageContent';
import type { Draft } from '#/core/telehealth/amwellMessaging';

/** A reply's body holds the quoted message from the start. */
export const isWritten = ({ body }: Draft) => Boolean(splitContent(body ?? '').typed);

/** The draft as the `input` of `useWrite`: it is there again when the patient next writes to this recipient. */
export const inputOf = ({ recipientHash, replyToMessageHash, ...draft }: Draft) => {
  const { subject, body, includeHealthSummary, attachment } = draft;
  return {
    step: `secure message ${replyToMessageHash ?? recipientHash}`,
    values: { subject, body, includeHealthSummary, attachment },
    isOneOfMany: true,
  };
};
