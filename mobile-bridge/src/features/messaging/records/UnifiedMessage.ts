import type { AWSDKInboxMessage, AWSDKSentMessage } from '@wren/device';
import { decodeEntities } from '@wren/mobile-ui';
import type { MessagesQuery } from '../../../queries/serviceLayer.generated';

export type Message = NonNullable<
  NonNullable<NonNullable<MessagesQuery['patient']>['messages']>['items']
>[number];
export type MessageEntry = NonNullable<Message['messageThreads']>[number];
export type AmwellEntry = AWSDKInboxMessage | AWSDKSentMessage;

interface Row {
  id: string;
  subject: string;
  /** Milliseconds. */
  timestamp: number;
  title: string;
  preview: string;
  unread: boolean;
}

export type AmwellRow = Row & { source: 'amwell'; rawMessage: AmwellEntry };
export type ServiceLayerRow = Row & { source: 'serviceLayer'; rawMessage: Message };
/** A row of the inbox, from either back end. */
export type UnifiedMessage = AmwellRow | ServiceLayerRow;

/** The title of a row without a provider. */
export const ADMIN = 'admin';

export const providerOf = (entry?: MessageEntry) =>
  entry?.sender?.provider ?? entry?.recipient?.provider ?? null;

/** A lab result, an imaging result and a thread can share one id, and so do all messages without one. */
export const keyOf = (row: UnifiedMessage) =>
  `${row.source === 'amwell' ? row.source : row.rawMessage.documentType} ${row.id} ${row.timestamp}`;

export const fromAmwell = (entry: AmwellEntry): AmwellRow => ({
  id: entry.hash,
  subject: entry.subject,
  timestamp: Date.parse(entry.sentAt) || 0,
  title: 'Oriole',
  preview: decodeEntities(entry.bodyPreview ?? ''),
  unread: 'isUnread' in entry && entry.isUnread,
  source: 'amwell',
  rawMessage: entry,
});

/** A message without entries gives no row. */
export const toUnifiedMessage = (message: Message): ServiceLayerRow | undefined => {
  const entries = message.messageThreads ?? [];
  if (entries.length === 0) return undefined;
  const latest = entries.reduce((one, other) =>
    (other.timestamp ?? 0) >= (one.timestamp ?? 0) ? other : one,
  );
  return {
    id: String(message.documentId ?? 'unknown'),
    subject: message.subject ?? '',
    timestamp: (latest.timestamp ?? 0) * 1000,
    title: providerOf(latest)?.displayName ?? ADMIN,
    preview: latest.text ?? '',
    // Same rule as the tab's unread dot, so that a row always shows what keeps the dot on.
    unread: entries.some(({ unread }) => unread),
    source: 'serviceLayer',
    rawMessage: message,
  };
};
