import { KeyboardAvoider, WuiText } from '@wren/mobile-ui';
import { Fragment, useEffect, useEffectEvent, useRef, useState } from 'react';
import { ScrollView } from 'react-native';
import { AnalyticSegmentSource } from '../../../analytics';
import { Divider } from '../../../chrome';
import { ErrorScreen } from '../../../panels';
import { useMarkMessageAsRead } from '../records/mutations';
import { useMessageThreadById } from '../records/threadQueries';
import type { MessageEntry, ServiceLayerRow } from '../records/UnifiedMessage';
import { useStaff } from '../useStaff';
import { MessageThreadListItem, MessageThreadLoadingSkeleton, ThreadTitle } from './MessageThreadListItem';
import { Reply } from './Reply';

const Entry = ({ entry: { sender, timestamp, text } }: { entry: MessageEntry }) => {
  const staff = useStaff();
  const name = sender?.displayName || sender?.provider?.displayName;
  return (
    <MessageThreadListItem
      senderDisplayName={name || staff.name}
      senderImageUrl={sender?.provider?.imageUrl}
      logo={name ? undefined : staff.logo}
      isProvider={Boolean(sender?.provider)}
      time={(timestamp ?? 0) * 1000}
    >
      <WuiText selectable text={text ?? ''} />
    </MessageThreadListItem>
  );
};

/** What a test result shows instead of a thread. */
const summaryOf = ({ preview, timestamp, rawMessage }: ServiceLayerRow): MessageEntry => ({
  text: preview,
  timestamp: timestamp / 1000,
  unread: false,
  sender: rawMessage.messageThreads?.[0]?.sender ?? null,
  recipient: null,
});

export const MessageThreadView = ({ message }: { message: ServiceLayerRow }) => {
  const messageThreadId = Number(message.id);
  const { documentType, messageThreads } = message.rawMessage;
  const { data, loading, error } = useMessageThreadById(messageThreadId, { skip: Boolean(documentType) });
  const markAsRead = useEffectEvent(useMarkMessageAsRead({ messageThreadId, documentType }));
  const scroller = useRef<ScrollView>(null);
  // Once the thread has rendered, neither a refetch nor its failure unmounts the reply box and its text.
  const [hasShown, setHasShown] = useState(false);
  if (!hasShown && !loading && !error) setHasShown(true);

  const thread = data?.patient?.messageByThreadId;
  const entries = thread?.messageList ? [...thread.messageList].reverse() : [summaryOf(message)];
  const unread = [...(messageThreads ?? []), ...entries].filter(entry => entry.unread);
  const latestUnread =
    hasShown && unread.length > 0 ? Math.max(...unread.map(({ timestamp }) => timestamp ?? 0)) : undefined;

  useEffect(() => {
    if (latestUnread !== undefined) void markAsRead();
  }, [latestUnread]);

  const scrollToEnd = () => scroller.current?.scrollToEnd({ animated: false });

  if (!hasShown)
    return error ? (
      <ErrorScreen error={error} source={AnalyticSegmentSource.viewMessageThread} />
    ) : (
      <MessageThreadLoadingSkeleton />
    );
  return (
    <KeyboardAvoider>
      {/* Not a virtualised list, which can't scroll to an end that it hasn't measured. */}
      <ScrollView ref={scroller} tabIndex={0} onLayout={scrollToEnd} onContentSizeChange={scrollToEnd}>
        <ThreadTitle text={message.subject || thread?.subject || ''} />
        {entries.map((entry, at) => (
          <Fragment key={at}>
            {at > 0 && <Divider />}
            <Entry entry={entry} />
          </Fragment>
        ))}
      </ScrollView>
      <Reply message={message} />
    </KeyboardAvoider>
  );
};
