import { AmwellMessagingModule } from '@wren/device';
import { createContext, type PropsWithChildren, use, useCallback, useEffect, useMemo, useState } from 'react';
import { useAccountState } from '#/core/useAccountState';
import { useAmwellAuth } from './useAmwellAuth';

const POLL_PAUSE = 10_000;

interface DraftAttachment {
  name: string;
  uri: string;
  mimeType: string;
}

/** What the patient writes. */
const EMPTY_CONTENT = {
  subject: null as string | null,
  /** HTML. */
  body: null as string | null,
  includeHealthSummary: false,
  attachment: null as DraftAttachment | null,
};
export type Content = typeof EMPTY_CONTENT;

/** The secure message that is being written. */
const EMPTY_DRAFT = {
  ...EMPTY_CONTENT,
  recipientName: null as string | null,
  recipientHash: null as string | null,
  topicHash: null as string | null,
  /** Makes the message a reply. */
  replyToMessageHash: null as string | null,
};
type Draft = typeof EMPTY_DRAFT;

type Changes = Partial<Draft> | ((current: Draft) => Partial<Draft>);

const settersOf = (update: (changes: Changes) => void) => ({
  setRecipientName: (recipientName: Draft['recipientName']) => update({ recipientName }),
  setRecipientHash: (recipientHash: Draft['recipientHash']) => update({ recipientHash }),
  setTopicHash: (topicHash: Draft['topicHash']) => update({ topicHash }),
  setIncludeHealthSummary: (includeHealthSummary: boolean) => update({ includeHealthSummary }),
  setSubject: (subject: Draft['subject']) => update({ subject }),
  setBody: (body: Draft['body']) => update({ body }),
  setAttachment: (attachment: Draft['attachment']) => update({ attachment }),
  begin: (draft: Partial<Draft> = {}) => update({ ...EMPTY_DRAFT, ...draft }),
  setContent: (content: Content) => update(content),
  /** For a message that is on its way. What the patient has written instead stays. */
  dropContent: ({ body }: Content) => update(current => (current.body === body ? EMPTY_CONTENT : {})),
});

export const AmwellMessagingContext = createContext({
  ...EMPTY_DRAFT,
  ...settersOf(() => {}),
  unreadCount: 0,
  decrementUnreadCount: () => {},
});

export const useAmwellMessaging = () => use(AmwellMessagingContext);

const useUnreadCount = () => {
  const { isAuthenticated } = useAmwellAuth();
  const [unreadCount, setUnreadCount] = useState(0);

  useEffect(() => {
    if (!isAuthenticated) return;
    let isPolling = true;
    let timer: ReturnType<typeof setTimeout> | undefined;
    const updateUnreadMessageCount = async () => {
      const count = await AmwellMessagingModule.getUnreadMessageCount().catch(() => 0);
      if (!isPolling) return;
      setUnreadCount(count);
      timer = setTimeout(updateUnreadMessageCount, POLL_PAUSE);
    };
    void updateUnreadMessageCount();
    return () => {
      isPolling = false;
      clearTimeout(timer);
      setUnreadCount(0);
    };
  }, [isAuthenticated]);

  const decrementUnreadCount = useCallback(() => setUnreadCount(count => Math.max(0, count - 1)), []);
  return { unreadCount, decrementUnreadCount };
};

/** Provides the mailbox's draft and unread count for the app's lifetime. */
export const AmwellMessagingProvider = ({ children }: PropsWithChildren) => {
  const [draft, update] = useAccountState(EMPTY_DRAFT);
  const { unreadCount, decrementUnreadCount } = useUnreadCount();
  const value = useMemo(
    () => ({ ...draft, ...settersOf(update), unreadCount, decrementUnreadCount }),
    [draft, update, unreadCount, decrementUnreadCount],
  );
  return <AmwellMessagingContext value={value}>{children}</AmwellMessagingContext>;
};
