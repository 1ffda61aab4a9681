import { KeyboardAvoider, WuiText } from '@wren/mobile-ui';
import { Fragment, memo, useDeferredValue, useEffect, useEffectEvent, useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { ScrollView } from 'react-native';
import { AnalyticSegmentSource } from '../../../analytics';
import { Divider } from '../../../chrome';
import { ErrorScreen, MissingPartNotice } from '../../../panels';
import { useMarkMessageAsRead } from '../records/mutations';
import { useMessageThreadById } from '../records/threadQueries';
import type { MessageEntry, ServiceLayerRow } from '../records/UnifiedMessage';
import { useStaff } from '../useStaff';
import { MessageThreadListItem, MessageThreadLoadingSkeleton, ThreadTitle } from './MessageThreadListItem';
import { Reply } from './Reply';
import { usePatientName } from './usePatientName';

interface EntryProps {
  /** Missing for office staff. */
  name?: string | null;
  imageUrl?: string | null;
  isOwn: boolean;
  /** Seconds. */
  timestamp: number | null;
  text: string | null;
}

/** Memoised on plain values: a reply or a read mark replaces every entry object of a long thread. */
const Entry = memo(({ name, imageUrl, isOwn, timestamp, text }: EntryProps) => {
  const staff = useStaff();
  return (
    <MessageThreadListItem
      senderDisplayName={name || staff.name}
      senderImageUrl={imageUrl}
      logo={name ? undefined : staff.logo}
      isOwn={isOwn}
      time={(timestamp ?? 0) * 1000}
    >
      <WuiText selectable text={text ?? ''} />
    </MessageThreadListItem>
  );
});

/** As many entries as fill a tall screen. */
const NEWEST = 10;

/** The row's text and its author: all that there is of a test result, or of a thread that is missing. */
const summaryOf = ({ preview, timestamp, rawMessage }: ServiceLayerRow): MessageEntry => ({
  text: preview,
  timestamp: timestamp / 1000,
  unread: false,
  sender:
    rawMessage.messageThreads?.findLast(one => (one.timestamp ?? 0) * 1000 === timestamp)?.sender ?? null,
  recipient: null,
});

export const MessageThreadView = ({ message }: { message: ServiceLayerRow }) => {
  const { t } = useTranslation('messaging');
  const messageThreadId = Number(message.id);
  const { documentType, messageThreads } = message.rawMessage;
  const { data, loading, error } = useMessageThreadById(messageThreadId, { skip: Boolean(documentType) });
  const markAsRead = useEffectEvent(useMarkMessageAsRead({ messageThreadId, documentType }));
  const patientName = usePatientName();
  const scroller = useRef<ScrollView>(null);
  // Once the thread has rendered, neither a refetch nor its failure unmounts the reply box and its text.
  const [hasShown, setHasShown] = useState(false);
  const thread = data?.patient?.messageByThreadId;
  if (!hasShown && !loading && (thread || !error)) setHasShown(true);
  // Any write to the cache drops the query's error, but the thread still lacks what is new.
  const [isOutdated, setIsOutdated] = useState(false);
  const hasFailed = !loading && (isOutdated || Boolean(error));
  if (isOutdated !== hasFailed) setIsOutdated(hasFailed);

  const list = thread?.messageList ?? [];
  const entries = list.length > 0 ? [...list].reverse() : [summaryOf(message)];
  // Without the thread, only the latest entry is known, from the inbox.
  const isIncomplete = isOutdated || (!documentType && list.length === 0);
  const unread = [...(messageThreads ?? []), ...entries].filter(entry => entry.unread);
  const latestUnread =
    hasShown && unread.length > 0 ? Math.max(...unread.map(({ timestamp }) => timestamp ?? 0)) : undefined;

  useEffect(() => {
    if (latestUnread !== undefined) void markAsRead();
  }, [latestUnread]);

  // A long thread's newest entries show at once; the earlier ones follow above them.
  const firstShown = useDeferredValue(hasShown) ? 0 : entries.length - NEWEST;
  const scrollToEnd = () => scroller.current?.scrollToEnd({ animated: false });

  if (!hasShown)
    return error ? (
      <ErrorScreen error={error} source={AnalyticSegmentSource.viewMessageThread} />
    ) : (
      <MessageThreadLoadingSkeleton />
    );
  return (
    <KeyboardAvoider hasToolbar>
      {/* Not a virtualised list, which can't scroll to an end that it hasn't measured. */}
      <ScrollView
        ref={scroller}
        tabIndex={0}
        onLayout={scrollToEnd}
        onContentSizeChange={scrollToEnd}
        maintainVisibleContentPosition={{ minIndexForVisible: 1 }}
      >
        <ThreadTitle text={message.subject || thread?.subject || ''} />
        {entries.map(
          ({ sender, timestamp, text }, at) =>
            at >= firstShown && (
              <Fragment key={at}>
                {at > 0 && <Divider />}
                <Entry
                  name={sender?.displayName || sender?.provider?.displayName}
                  imageUrl={sender?.provider?.imageUrl}
                  // A provider who shares the patient's name is still not the patient.
                  isOwn={!sender?.provider && sender?.displayName === patientName}
                  timestamp={timestamp}
                  text={text}
                />
              </Fragment>
            ),
        )}
        {isIncomplete && <MissingPartNotice text={t('messagesNotLoaded')} />}
      </ScrollView>
      <Reply message={message} />
    </KeyboardAvoider>
  );
};
